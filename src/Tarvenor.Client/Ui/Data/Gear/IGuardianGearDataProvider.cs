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
    /// In seconds, with the player's crafting speed applied.
    int GetCraftingTime(GuardianGearDefinitionData definition);

    bool IsCraftingInProgress();
    /// What is being made, or an empty text.
    string GetInProgressCraftingPlanId();
    GuardianGearCraftingProgressData GetInProgressCraftingTask();
    IReadOnlyList<GuardianGearCraftingProgressData> GetInProgressCraftingTaskList();
    int GetRemainingCraftingTaskTime(long taskId);
    /// Also true for an unknown task.
    bool IsCraftingTaskClaimable(long taskId);
    float GetCraftingTaskProgress(long taskId);

    /// The inventory. It is complete only after `RequestGuardianGearUnequippedListSignal` was raised and answered.
    IReadOnlyList<GuardianGear> GetUnequippedGearList();
    /// <param name="slot">`Invalid` for all.</param>
    void FilterGuardianGearBySlot(IReadOnlyList<GuardianGear> gear, UiGuardianGearSlot slot, List<GuardianGear> filtered);
    /// <param name="category">`None` for all.</param>
    void FilterGuardianGearByCategory(IReadOnlyList<GuardianGear> gear, UiGuardianGearCategory category, List<GuardianGear> filtered);
    void FilterGuardianGearByBoundGuardianOrUnbound(IReadOnlyList<GuardianGear> gear, long guardianUid, List<GuardianGear> filtered);
    int GetInventoryCap();
    int GetInventoryCount();
    bool IsInventoryFull();

    GuardianGear? GetEquippedGearForSlot(long guardianUid, UiGuardianGearSlot slot);
    IReadOnlyList<GuardianGear> GetEquippedGearList(long guardianUid);
    bool IsGearEquipped(long guardianUid, long gearUid);
    /// The guardian level that unlocks the slot; -1 if it is never locked.
    int GetSlotUnlockLevel(UiGuardianGearSlot slot);
    bool IsSlotLocked(UiGuardianGearSlot slot, long guardianUid);
    /// The guardian level below which the server refuses to equip such a piece.
    int GetLevelToWear(GuardianGearDefinitionData definition);
}
