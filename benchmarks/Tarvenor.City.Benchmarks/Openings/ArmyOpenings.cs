/*
 * Lists the army's screens for the benchmarks, with delegates that open them and others that
 * prepare them. Recruit fills the client's troop model for the barracks, the hospital and the
 * parade ground, while the parade overlays are prepared by showing the dialog beneath them.
 */
using Tarvenor.Model.Troops;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Screens.Parades;
using Tarvenor.Vocabulary;
using static Tarvenor.Benchmarks.Opening;
using static Tarvenor.Benchmarks.RunningGame;

namespace Tarvenor.Benchmarks.Openings;

/// <summary>The screens of the army, for a player who has ready and wounded troops of every kind.</summary>
sealed class ArmyOpenings : IOpenings
{
    public IEnumerable<Opening> All =>
    [
        new("Building.Barracks", () => Enter(UiBuildingType.Barracks), Recruit),
        new("Building.Hospital", () => Enter(UiBuildingType.Hospital), Recruit),
        new("Dialog.ParadeGround", ShowParadeGround, Recruit),
        new("Overlay.ParadeGroundPopup", ExplainAttackBonus, ShowParadeGround),
        new("Overlay.ParadeGroundMainPhase", () => Push(OverlayType.ParadeGroundMainPhase), ShowParadeGround),
        new("Dialog.Modifiers", () => Show(DialogType.Modifiers)),
    ];

    static void ShowParadeGround() => Show(DialogType.ParadeGround);
    static void ExplainAttackBonus() =>
        Push(OverlayType.ParadeGroundPopup, new ParadeGroundPopupContext { m_modifierTarget = UiModifierTarget.TroopFieldDamage });

    /// <summary>
    /// Calls in this class bind to this method and not to the Enter imported from Opening. It
    /// closes other dialogs and adds nothing to the history.
    /// </summary>
    static void Enter(UiBuildingType type)
    {
        UiView.SelectionModel.BuildingSlotId = UiView.Data.BuildingDataProvider.GetSlotId(UiBuildingType.Barracks);
        UiView.DialogManager!.OpenByBuildingType(type, closeOthers: true, overrideAddToHistory: false);
    }

    /// <summary>
    /// Skip(1) leaves out the lowest value of the enum. The others each get 1,200 troops and 15 in
    /// hospital.
    /// </summary>
    static void Recruit() => Get<TroopDataModel>().Initialize(
        [.. Enum.GetValues<Shr.TroopId>().Skip(1).Select(id => new Resp.Troop { troopId = id, amount = 1_200, inHospitalAmount = 15 })]);
}
