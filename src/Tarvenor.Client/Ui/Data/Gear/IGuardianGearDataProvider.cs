using Tarvenor.Model.Gear;

namespace Tarvenor.Ui.Data.Gear;

/// <summary>What the forge makes and what guardians wear. The lists are those of the model: copy what you keep.</summary>
public interface IGuardianGearDataProvider
{
    GuardianGearDefinitionData? GetGuardianGearDefinition(string gearId);
    IReadOnlyList<GuardianGearDefinitionData> GetGuardianGearDefinitions();
    IReadOnlyList<GuardianGearDefinitionData> GetGuardianGearDefinitions(UiGuardianGearSlot slot);
    bool IsLockedByForgeLevel(string gearId);
    bool IsLockedByForgeLevel(GuardianGearDefinitionData? definition);
    /// <summary>In seconds, with the player's crafting speed applied.</summary>
    int GetCraftingTime(GuardianGearDefinitionData definition);

    bool IsCraftingInProgress();
    /// <summary>What is being made, or an empty text.</summary>
    string GetInProgressCraftingPlanId();
    GuardianGearCraftingProgressData GetInProgressCraftingTask();
    IReadOnlyList<GuardianGearCraftingProgressData> GetInProgressCraftingTaskList();
    int GetRemainingCraftingTaskTime(long taskId);
    /// <summary>Also true for an unknown task.</summary>
    bool IsCraftingTaskClaimable(long taskId);
    float GetCraftingTaskProgress(long taskId);

    /// <summary>The inventory. It is complete only after `RequestGuardianGearUnequippedListSignal` was raised and answered.</summary>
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
    /// <summary>The guardian level that unlocks the slot; -1 if it is never locked.</summary>
    int GetSlotUnlockLevel(UiGuardianGearSlot slot);
    bool IsSlotLocked(UiGuardianGearSlot slot, long guardianUid);
    /// <summary>The guardian level below which the server refuses to equip such a piece.</summary>
    int GetLevelToWear(GuardianGearDefinitionData definition);
}
