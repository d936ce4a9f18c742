/*
 * Turns the inventory's context and the player's selection into one record that names the work and
 * can be asked repeatedly for its remaining seconds and progress. Find picks the kind of work and
 * resolves its target once, and a private factory for that kind builds the record. Name, Slot,
 * Amount and CeremonyId are fixed at that moment, while Rest and Progress query the providers on
 * each call. Factories that find no target return None, so callers get a finished work instead of
 * null.
 */
using Tarvenor.Ui.Data;
using Tarvenor.Ui.Framework.Selections;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Hud.Items;

namespace Tarvenor.Ui.Screens.Inventories;

/// <summary>The work that the inventory is open for.</summary>
/// <param name="Rest">Seconds.</param>
/// <param name="Progress">0..1</param>
sealed record HurriedWork(string Name, Func<long> Rest, Func<float> Progress)
{
    /// <summary>Finished work.</summary>
    public static readonly HurriedWork None = new("", static () => 0, static () => 0);

    /// <summary>The building's slot.</summary>
    public int Slot { get; init; } = UiSelectionModel.INVALID_SLOT_ID;
    /// <summary>The number of troops in training.</summary>
    public int Amount { get; init; }
    /// <summary>-1 unless the work is a ceremony.</summary>
    public long CeremonyId { get; init; } = -1;

    /// <summary>
    /// A later change of the selection or context does not reach a record already returned, so Find
    /// has to be called again. Contexts without a line here, such as ShieldUp, give None.
    /// </summary>
    public static HurriedWork Find(IUiLogicData data, IUiSelectionModel selection) => data.StateModel.InventoryContext switch
    {
        UiInventoryContext.SpeedUpBuilding => Building(data, ItemTargets.GetBuildingSlot(selection, data.BuildingProgressProvider)),
        UiInventoryContext.SpeedUpTrain => Training(data, ItemTargets.GetTroop(selection, data.TroopProgressProvider)),
        UiInventoryContext.SpeedUpHeal => Healing(data),
        UiInventoryContext.SpeedUpCeremony => Ceremony(data, data.CeremoniesDataProvider.GetCeremonyInProgress()),
        UiInventoryContext.SpeedUpMarch => March(data, selection.SelectedMarch),
        UiInventoryContext.ResurrectGuardian => Resurrection(data, data.GuardianDataProvider.GetUniqueId(selection.SelectedGuardian)),
        UiInventoryContext.SpeedUpDivinePower => Research(data, selection.SelectedDivinePowerId),
        UiInventoryContext.SpeedUpCrafting => Crafting(data),
        _ => None,
    };

    static HurriedWork Building(IUiLogicData data, int slot) => slot == UiSelectionModel.INVALID_SLOT_ID ? None : new(
        UiTextTools.GetBuildingName(data.BuildingDataProvider.GetType(slot)),
        () => data.BuildingProgressProvider.GetRemainingTime(slot), () => data.BuildingProgressProvider.GetProgress(slot))
    { Slot = slot };

    /// <summary>
    /// Amount is a snapshot: if 50 troops are in training now, it stays 50 while Rest counts down.
    /// </summary>
    static HurriedWork Training(IUiLogicData data, UiTroopId troop) => troop == UiTroopId.INVALID ? None : new(
        UiTextTools.GetTroopType(troop),
        () => (long)data.TroopProgressProvider.GetRemainingSeconds(troop), () => data.TroopProgressProvider.GetProgress(troop))
    { Amount = data.TroopProgressProvider.GetProducedAmount(troop) };

    /// <summary>
    /// There is no check for an empty hospital. The two methods are bound to the provider found
    /// now, whereas the lambdas in Building fetch theirs on each call.
    /// </summary>
    static HurriedWork Healing(IUiLogicData data) => new(
        UiTextTools.FormatHealingTroops(data.TroopHospitalProvider.GetTotalTroopAmountHealing()),
        data.TroopHospitalProvider.GetRemainingHealingTime, data.TroopHospitalProvider.GetHealingProgress);

    /// <summary>
    /// A negative id stands for no ceremony, in line with the default of CeremonyId.
    /// </summary>
    static HurriedWork Ceremony(IUiLogicData data, long id) => id < 0 ? None : new(
        UiTextTools.GetCeremonyName(data.CeremoniesDataProvider.GetLocaKey(id)),
        () => data.CeremoniesDataProvider.GetRemainingSecs(id), () => data.CeremoniesDataProvider.GetProgress(id))
    { CeremonyId = id };

    /// <summary>Ends when the march arrives or turns back.</summary>
    static HurriedWork March(IUiLogicData data, long id)
    {
        var marches = data.ExtendedMarchDataProvider;
        // Remembered so that Rest can notice a change of type. If a march turns back and gets
        // another type, Rest returns 0 even though the way home still has a duration. Progress
        // does not make this comparison.
        var type = marches.GetMarchType(id);
        return new(
            UiTextTools.Localize("base.marchinfo.march"),
            () => marches.GetMarchType(id) == type ? marches.GetRemainingMarchDuration(id) : 0, () => marches.GetProgress(id));
    }

    /// <summary>
    /// A negative id stands for no guardian. A missing name becomes empty text because Name may not
    /// be null.
    /// </summary>
    static HurriedWork Resurrection(IUiLogicData data, long guardian) => guardian < 0 ? None : new(
        UiTextTools.GetGuardianName(data.GuardianDataProvider.GetGuardianName(guardian)) ?? "",
        () => data.GuardianDataProvider.GetRemainingTime(guardian), () => data.GuardianDataProvider.GetTimerProgress(guardian));

    static HurriedWork Research(IUiLogicData data, string id) => id == "" ? None : new(
        UiTextTools.GetDivinePowerName(id),
        () => data.DivinePowersDataProvider.GetRemainingSeconds(id), () => data.DivinePowersDataProvider.GetProgress(id));

    static HurriedWork Crafting(IUiLogicData data)
    {
        var forge = data.GuardianGearDataProvider;
        // The task is fetched once and the lambdas keep its UniqueId, so the record stays with
        // this task even if another one is started later. Without a gear definition for the task
        // there is nothing to name, and the result is None.
        var task = forge.GetInProgressCraftingTask();
        return forge.GetGuardianGearDefinition(task.GearId) is not { } gear ? None : new(
            UiTextTools.GetGuardianGearSlotName(gear.Slot), () => forge.GetRemainingCraftingTaskTime(task.UniqueId),
            () => forge.GetCraftingTaskProgress(task.UniqueId));
    }
}
