using Tarvenor.Model.Gear;

namespace Tarvenor.Ui.Data.Gear;

/// What the forge makes and what guardians wear. The lists are those of the model: copy what you keep.
public interface IGuardianGearDataProvider
{
    GuardianGearDefinitionData? GetGuardianGearDefinition(string gearId);
    IReadOnlyList<GuardianGearDefinitionData> GetGuardianGearDefinitions();
    IReadOnlyList<GuardianGearDefinitionData> GetGuardianGearDefinitions(UiGuardianGearSlot slot);
    bool IsLockedByForgeLevel(string gearId);
    bool IsLockedByForgeLevel(GuardianGearDefinitionData? definition);

    bool IsCraftingInProgress();
    /// What is being made, or an empty text.
    string GetInProgressCraftingPlanId();
    GuardianGearCraftingProgressData GetInProgressCraftingTask();
    IReadOnlyList<GuardianGearCraftingProgressData> GetInProgressCraftingTaskList();
    int GetRemainingCraftingTaskTime(long taskId);
    /// Also true for an unknown task.
    bool IsCraftingTaskClaimable(long taskId);
    float GetCraftingTaskProgress(long taskId);

    /// Empty until the player has a forge.
    IReadOnlyList<GuardianGear> GetUnequippedGearList() => [];
    /// <param name="slot">`Invalid` for all.</param>
    void FilterGuardianGearBySlot(IReadOnlyList<GuardianGear> gear, UiGuardianGearSlot slot, List<GuardianGear> filtered);
    /// <param name="category">`None` for all.</param>
    void FilterGuardianGearByCategory(IReadOnlyList<GuardianGear> gear, UiGuardianGearCategory category, List<GuardianGear> filtered);
    void FilterGuardianGearByBoundGuardianOrUnbound(IReadOnlyList<GuardianGear> gear, long guardianUid, List<GuardianGear> filtered);
    int GetInventoryCap();
    int GetInventoryCount() => GetUnequippedGearList().Count;
    bool IsInventoryFull() => GetInventoryCount() >= GetInventoryCap();

    GuardianGear? GetEquippedGearForSlot(long guardianUid, UiGuardianGearSlot slot);
    IReadOnlyList<GuardianGear> GetEquippedGearList(long guardianUid);
    bool IsGearEquipped(long guardianUid, long gearUid);
    /// The guardian's level from which on he can wear something there; -1 for always.
    int GetSlotUnlockLevel(UiGuardianGearSlot slot);
    bool IsSlotLocked(UiGuardianGearSlot slot, long guardianUid);
}
