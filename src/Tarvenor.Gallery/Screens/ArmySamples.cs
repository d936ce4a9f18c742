/*
 * Shows the windows about troops: the barracks and its troop pages, the hospital, the parade
 * ground with its popups, and the list of modifiers. Choose prepares the sample troops or selects
 * a building before the window opens, mostly through SampleTroops. Act then moves the open window
 * to a page, a detail view or a question. TroopPageSample and ParadePopupSample hold the shared
 * steps, and their subclasses pass a troop or a popup type. Scenes without a Choose show the
 * sample troops as they are.
 */
using Tarvenor.Gallery.Samples;
using Tarvenor.Gallery.Samples.Data;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Hud.Actions;
using Tarvenor.Ui.Screens.Hospitals;
using Tarvenor.Ui.Screens.Modifiers;
using Tarvenor.Ui.Screens.Parades;
using Tarvenor.Ui.Screens.Troops;
using static Tarvenor.Ui.Screens.Parades.ParadeGroundPopupContext;
using static Tarvenor.Vocabulary.UiTroopId;

namespace Tarvenor.Gallery.Screens;

[Preview("Building.Barracks")]
sealed class BarracksSample : WindowSample<BarracksScene>
{
    protected override void Choose() => SampleTroops.ChooseBarracks();
}

[SceneBuilder("Building.Barracks.Training")]
sealed class BarracksWhileTraining : WindowSample<BarracksScene>
{
    /// <summary>
    /// Passes 240 troops in training; the plain preview leaves the argument out.
    /// </summary>
    protected override void Choose() => SampleTroops.ChooseBarracks(inTraining: 240);
}

/// <summary>Opens the page of one troop, as a click on its row does.</summary>
abstract class TroopPageSample(UiTroopId troop, int inTraining = 0) : WindowSample<BarracksScene>
{
    protected override void Choose()
    {
        // The selected building must fit the troop. FORTIFICATION_T1_DAMAGER selects the
        // stronghold, where inTraining is not used, while TROOP_T1_DEFENDER with 240 selects the
        // barracks with that training under way.
        if (UiView.Data.TroopDataProvider.IsFortification(troop)) SampleCity.Choose(UiBuildingType.Stronghold);
        else SampleTroops.ChooseBarracks(inTraining);
    }

    protected override void Act(SceneObject window) => window.Get<UiBarracks>()!.SwitchToTroopInfo(troop);
}

[SceneBuilder("Building.Barracks.Troop")]
sealed class TroopPage() : TroopPageSample(TROOP_T1_DAMAGER);

[SceneBuilder("Building.Barracks.Busy")]
sealed class TroopPageWhileTraining() : TroopPageSample(TROOP_T1_DEFENDER, inTraining: 240);

[SceneBuilder("Building.Barracks.Locked")]
sealed class LockedTroopPage() : TroopPageSample(TROOP_T4_SIEGE);

[SceneBuilder("Building.Barracks.Undead")]
sealed class UndeadPage() : TroopPageSample(UNDEAD_T1);

[SceneBuilder("Building.Barracks.Fortification")]
sealed class FortificationPage() : TroopPageSample(FORTIFICATION_T1_DAMAGER);

[SceneBuilder("Building.Barracks.Poor")]
sealed class TroopPageWhilePoor() : TroopPageSample(TROOP_T1_DAMAGER)
{
    /// <summary>
    /// The base opens the troop page first, and the slider is moved after that. The scene depends
    /// on 500 troops costing more than the sample player owns, so a change to prices or resources
    /// can change what it shows.
    /// </summary>
    protected override void Act(SceneObject window)
    {
        base.Act(window);
        window.Get<UiBarracks>()!.m_troopInfo.m_amountSlider.SetSilently(500);
    }
}

[SceneBuilder("Building.Barracks.Dismiss")]
sealed class Dismissal() : TroopPageSample(TROOP_T1_DAMAGER)
{
    /// <summary>Shows the question without the panel behind it.</summary>
    protected override void Act(SceneObject window)
    {
        // Does not call the base, so the window never switches to the troop page. The overlay
        // therefore gets its troop directly, and hiding the list leaves the question alone on the
        // screen.
        var barracks = window.Get<UiBarracks>()!;
        barracks.m_troopInfo.m_destoryTroopsOverlay.Open(TROOP_T1_DAMAGER);
        barracks.m_list.SetActive(false);
    }
}

[Preview("Building.Hospital")]
sealed class HospitalSample : WindowSample<HospitalScene>;

[SceneBuilder("Building.Hospital.Healing")]
sealed class HospitalWhileHealing : WindowSample<HospitalScene>
{
    protected override void Choose() => SampleTroops.BeginHealing();
}

[SceneBuilder("Building.Hospital.Empty")]
sealed class EmptyHospital : WindowSample<HospitalScene>
{
    /// <summary>
    /// Removes all sample troops, the same setup as for the empty parade ground.
    /// </summary>
    protected override void Choose() => SampleTroops.RemoveAll();
}

[Preview("Dialog.ParadeGround")]
sealed class ParadeGroundSample : WindowSample<ParadeGroundScene>
{
    protected override void Choose() => SampleTroops.AddBonuses();
}

[SceneBuilder("Dialog.ParadeGround.Empty")]
sealed class EmptyParadeGround : WindowSample<ParadeGroundScene>
{
    protected override void Choose() => SampleTroops.RemoveAll();
    /// <summary>
    /// Starts on the siege tab, whereas the plain preview passes no context and leaves the tab to
    /// the dialog.
    /// </summary>
    protected override IDialogContext OpenWith() => new ParadeGroundContext(ParadeGroundTabType.Siege);
}

[SceneBuilder("Dialog.ParadeGround.Details")]
sealed class ParadeGroundDetails : WindowSample<ParadeGroundScene>
{
    protected override void Act(SceneObject window) => window.Get<UiParadeGroundDialog>()!.OpenTroopDetails(TROOP_T3_DEFENDER);
}

/// <summary>
/// Carries the two values that tell the popups apart: the popup type and the modifier it explains.
/// Both travel in the context.
/// </summary>
abstract class ParadePopupSample(PopupType type, UiModifierTarget target) : WindowSample<ParadeGroundPopupScene>
{
    protected override IDialogContext OpenWith() => new ParadeGroundPopupContext { m_popupType = type, m_modifierTarget = target };

    protected override void Choose()
    {
        SampleTroops.AddBonuses();
        // Must follow AddBonuses, or the view model would keep figures from before the bonuses.
        // The parade ground dialog itself is not opened here, so the popup cannot count on it to
        // do this.
        Get<UiParadeGroundViewModel>().RecalculateStats();
    }
}

[Preview("Overlay.ParadeGroundPopup")]
sealed class BonusPopup() : ParadePopupSample(PopupType.RelativeModifier, UiModifierTarget.TroopFieldDamage);

[SceneBuilder("Overlay.ParadeGroundPopup.Total")]
sealed class TotalPopup() : ParadePopupSample(PopupType.TotalStats, UiModifierTarget.TroopFieldDamage);

/// <summary>
/// Protection is not tied to a single modifier, so the target is Invalid.
/// </summary>
[SceneBuilder("Overlay.ParadeGroundPopup.Protection")]
sealed class ProtectionPopup() : ParadePopupSample(PopupType.ElementalProtection, UiModifierTarget.Invalid);

[Preview("Overlay.ParadeGroundMainPhase")]
sealed class BattlePhasesSample : WindowSample<ParadeGroundMainPhaseScene>;

/// <summary>
/// Adds the same bonuses as the parade ground, so that the overview has modifiers to list.
/// </summary>
[Preview("Dialog.Modifiers")]
sealed class ModifierOverviewSample : WindowSample<ModifierOverviewScene>
{
    protected override void Choose() => SampleTroops.AddBonuses();
}
