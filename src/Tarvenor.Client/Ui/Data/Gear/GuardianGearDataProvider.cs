/*
 * Joins the gear data of GuardianGearDataModel with building levels, guardian levels, modifiers
 * and the server's time to answer what can be forged, how far the work is and what can be worn.
 * Pieces carry only a definition id, so slot and category are found through
 * GetGuardianGearDefinition. Questions about a task's time go through GetCraftingTask, which gives
 * INVALID for an unknown id. The filters share Filter and write into a list that the caller owns.
 */
using Tarvenor.Frame.ServerTime;
using Tarvenor.Model.Gear;
using Tarvenor.Rules;
using Tarvenor.Ui.Data.Buildings;
using Tarvenor.Ui.Data.Guardians;
using Tarvenor.Ui.Data.Modifiers;

namespace Tarvenor.Ui.Data.Gear;

/// <summary>Reads what the forge can make and is making, and what guardians wear.</summary>
public sealed class GuardianGearDataProvider : IGuardianGearDataProvider
{
    /// <summary>The guardian id of an unbound piece.</summary>
    const long INVALID_GUARDIAN_ID = 0;

    [Inject] public GuardianGearDataModel GuardianGearDataModel { get; set; }
    [Inject] public IBuildingDataProvider BuildingDataProvider { get; set; }
    [Inject] public IGuardianDataProvider GuardianDataProvider { get; set; }
    [Inject] public IModifierDataProvider ModifierDataProvider { get; set; }
    [Inject] public ServerTimeModel ServerTime { get; set; }

    public GuardianGearDefinitionData? GetGuardianGearDefinition(string gearId) => GuardianGearDataModel.GetGearDefinition(gearId);
    public IReadOnlyList<GuardianGearDefinitionData> GetGuardianGearDefinitions() => GuardianGearDataModel.GetAllGearDefinitions();
    public IReadOnlyList<GuardianGearDefinitionData> GetGuardianGearDefinitions(UiGuardianGearSlot slot) =>
        GuardianGearDataModel.GetGearDefinitionsForSlot(slot);
    public bool IsLockedByForgeLevel(string gearId) => IsLockedByForgeLevel(GetGuardianGearDefinition(gearId));
    /// <summary>
    /// Three things lock a piece: an unknown definition, a locked forge, or a forge level that is
    /// too low. The null test must stay first, since the last one reads the definition. A piece
    /// that needs level 5 is locked at level 4 and free at 5.
    /// </summary>
    public bool IsLockedByForgeLevel(GuardianGearDefinitionData? definition) =>
        definition == null || BuildingDataProvider.IsLocked(UiBuildingType.Forge)
            || BuildingDataProvider.GetCurrentMandatoryBuildingLevel(UiBuildingType.Forge) < definition.RequiredForgeLevel;
    /// <summary>
    /// The base time comes from the definition, and the sum of the crafting speed modifiers is
    /// worked in by GearWork.
    /// </summary>
    public int GetCraftingTime(GuardianGearDefinitionData definition) =>
        GearWork.CraftingSeconds(definition.BaseCraftingTime, ModifierDataProvider.GetSum(UiModifierTarget.CraftSpeed));

    public bool IsCraftingInProgress() => GetInProgressCraftingTaskList().Count > 0;
    public string GetInProgressCraftingPlanId() => IsCraftingInProgress() ? GetInProgressCraftingTask().GearId : "";
    /// <summary>
    /// Takes the first task of the list, or INVALID if the list is empty, so callers get no null.
    /// </summary>
    public GuardianGearCraftingProgressData GetInProgressCraftingTask() =>
        GetInProgressCraftingTaskList() is [var first, ..] ? first : GuardianGearCraftingProgressData.INVALID;
    public IReadOnlyList<GuardianGearCraftingProgressData> GetInProgressCraftingTaskList() => GuardianGearDataModel.GetCraftingProgressList();
    /// <summary>
    /// Time that has run out is held at 0: a task finished at 1000 gives 10 at time 990 and 0, not
    /// -10, at 1010. The upper bound keeps the cast to int from overflowing.
    /// </summary>
    public int GetRemainingCraftingTaskTime(long taskId) =>
        (int)Math.Clamp(GetCraftingTask(taskId).CraftingFinishedAtTimestamp - ServerTime.CurrentTime, 0, int.MaxValue);
    public bool IsCraftingTaskClaimable(long taskId) => GetRemainingCraftingTaskTime(taskId) == 0;

    public float GetCraftingTaskProgress(long taskId)
    {
        var task = GetCraftingTask(taskId);
        // The time with fractions lets a bar move smoothly between whole seconds. A task from 100
        // to 200 passes 50.5 of 100 at time 150.5.
        return Share.Of(ServerTime.CurrentTimeDouble - task.CraftingStartedAtTimestamp, task.CraftingFinishedAtTimestamp - task.CraftingStartedAtTimestamp);
    }

    public IReadOnlyList<GuardianGear> GetUnequippedGearList() => GuardianGearDataModel.GetUnequippedGear();
    /// <summary>
    /// A piece whose definition is unknown fits no slot and is left out, unless Invalid asks for
    /// all. The filter by category works likewise.
    /// </summary>
    public void FilterGuardianGearBySlot(IReadOnlyList<GuardianGear> gear, UiGuardianGearSlot slot, List<GuardianGear> filtered) =>
        Filter(gear, filtered, piece => slot == UiGuardianGearSlot.Invalid || GetGuardianGearDefinition(piece.DefinitionId)?.Slot == slot);
    public void FilterGuardianGearByCategory(IReadOnlyList<GuardianGear> gear, UiGuardianGearCategory category, List<GuardianGear> filtered) =>
        Filter(gear, filtered, piece => category == UiGuardianGearCategory.None || GetGuardianGearDefinition(piece.DefinitionId)?.Category == category);
    /// <summary>
    /// For guardian 7, pieces with guardian id 7 or 0 stay and one bound to 9 is dropped.
    /// </summary>
    public void FilterGuardianGearByBoundGuardianOrUnbound(IReadOnlyList<GuardianGear> gear, long guardianUid, List<GuardianGear> filtered) =>
        Filter(gear, filtered, piece => piece.GuardianId == guardianUid || piece.GuardianId == INVALID_GUARDIAN_ID);
    public int GetInventoryCap() => GuardianGearDataModel.InventoryCap;
    public int GetInventoryCount() => GetUnequippedGearList().Count;
    /// <summary>
    /// Only unequipped gear takes up room. The inventory is full at the cap itself, and stays so if
    /// the count is above it.
    /// </summary>
    public bool IsInventoryFull() => GetInventoryCount() >= GetInventoryCap();

    public GuardianGear? GetEquippedGearForSlot(long guardianUid, UiGuardianGearSlot slot) =>
        GetEquippedGearList(guardianUid).FirstOrDefault(piece => GetGuardianGearDefinition(piece.DefinitionId)?.Slot == slot);
    public IReadOnlyList<GuardianGear> GetEquippedGearList(long guardianUid) => GuardianGearDataModel.GetEquippedGear(guardianUid);
    public bool IsGearEquipped(long guardianUid, long gearUid) => GetEquippedGearList(guardianUid).Any(piece => piece.UniqueId == gearUid);
    /// <summary>
    /// A slot without an entry gives -1, and as no level from 0 up is below that, IsSlotLocked then
    /// says false.
    /// </summary>
    public int GetSlotUnlockLevel(UiGuardianGearSlot slot) => GuardianGearDataModel.GetSlotUnlockLevels().GetValueOrDefault(slot, -1);
    public bool IsSlotLocked(UiGuardianGearSlot slot, long guardianUid) => GuardianDataProvider.GetLevel(guardianUid) < GetSlotUnlockLevel(slot);
    /// <summary>
    /// Two demands meet here, the level that unlocks the slot and the one that the piece itself
    /// requires; GearWork makes one level of them.
    /// </summary>
    public int GetLevelToWear(GuardianGearDefinitionData definition) =>
        GearWork.LevelToWear(GetSlotUnlockLevel(definition.Slot), definition.RequiredGuardianLevel);

    GuardianGearCraftingProgressData GetCraftingTask(long id)
    {
        var tasks = GetInProgressCraftingTaskList();
        for (int i = 0; i < tasks.Count; i++)       // called every frame by progress bars, so without an enumerator
            if (tasks[i].UniqueId == id) return tasks[i];
        return GuardianGearCraftingProgressData.INVALID;
    }

    static void Filter(IReadOnlyList<GuardianGear> gear, List<GuardianGear> filtered, Func<GuardianGear, bool> isWanted)
    {
        // The old content goes first, so a list can be used again and again. It must not be the
        // same list as gear, which would be emptied before it is read.
        filtered.Clear();
        filtered.AddRange(gear.Where(isWanted));
    }
}
