/*
 * Gives the finders typed access to the components of other screens. The properties go through the
 * Part overloads, which check the dialog and, for buildings, the selected type, and end in Find,
 * which searches the scene and remembers the result by type. Since Find asks its cache first, a
 * property can still return a component after its dialog was closed, as long as the component
 * exists. Code that needs the dialog to be open must check that itself, as IsInBuilding does.
 */
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Hud.Actions;
using Tarvenor.Ui.Hud.Missions;
using Tarvenor.Ui.Ingame;
using Tarvenor.Ui.Screens.Affairs;
using Tarvenor.Ui.Screens.Buildings;
using Tarvenor.Ui.Screens.Ceremonies;
using Tarvenor.Ui.Screens.Guardians;
using Tarvenor.Ui.Screens.LevelUps;
using Tarvenor.Ui.Screens.MapCards;
using Tarvenor.Ui.Screens.Temples;
using Tarvenor.Ui.Screens.Troops;
using Tarvenor.Ui.Screens.Watchtowers;

namespace Tarvenor.Ui.Screens.Tutorials;

/// <summary>Components of other screens that contain the tutorial's elements.
/// Each is looked up while its dialog is open, and cached until it is destroyed.</summary>
public sealed partial class TutorialView
{
    /// <summary>
    /// Holds one component for each type, so a type that occurs on several screens at once would be
    /// represented by whichever was found first.
    /// </summary>
    readonly Dictionary<Type, Component> m_screenParts = [];

    public UiBuildingsList? BuildingList => Part<UiBuildingsList>(DialogType.CreateBuilding);
    public UiMonsterInfoDialog? MonsterInfoDialog => Part<UiMonsterInfoDialog>(DialogType.Monster);
    public FarmingGroundDialogView? FarmingGroundDialog => Part<FarmingGroundDialogView>(DialogType.FarmingGround);
    public UiAffairsProposedTargetsList? WatchtowerTargets => Part<UiAffairsProposedTargetsList>(DialogType.Watchtower);
    public UiOverlayActionBar? WatchTowerActionBar => Part<UiOverlayActionBar>(DialogType.Watchtower);
    public UiGuardianQuickSelection? GuardianQuickSelection => Part<UiGuardianQuickSelection>(DialogType.PitInfo);
    /// <summary>
    /// The dialog alone is not enough, because Affairs has several subscreens and the missions
    /// belong to one of them.
    /// </summary>
    public UiAffairsMissions? Missions =>
        Part<UiAffairsMissions>(IsOpen(DialogType.Affairs) && SelectionModel.SelectedAffairsSubscreen == AffairsSubscreen.Missions);
    public UiTroopInfoBarracks? TroopInfo => Part<UiTroopInfoBarracks>(UiBuildingType.Barracks);
    public UiTierCategoryList? TroopList => Part<UiTierCategoryList>(UiBuildingType.Barracks);
    public UiCeremoniesList? CeremoniesList => Part<UiCeremoniesList>(UiBuildingType.Sanctuary);
    public UiGuardianOverview? GuardianGrid => Part<UiGuardianOverview>(UiBuildingType.Pit);
    /// <summary>
    /// The three temples share this type of list, and any of them will do.
    /// </summary>
    public UiDivinePowerList? DivinePowerList =>
        Part<UiDivinePowerList>(UiBuildingType.TempleOfWar, UiBuildingType.TempleOfProtection, UiBuildingType.TempleOfWealth);
    /// <summary>
    /// Inactive objects are included, so the overlay can be found while it is hidden; whether it is
    /// seen is checked by the callers.
    /// </summary>
    public UiNextMissionOverlay? NextMissionOverlay => Find<UiNextMissionOverlay>(Screen, inactive: true);

    SceneObject? Screen => GetInParents<UiIngame>(inactive: true)?.SceneObject;

    /// <summary>Returns null while no dialog is open or while it is still loading.</summary>
    public UiDialog? GetCurrentDialog() => DialogManager?.GetCurrentDialog()?.Dialog is { SceneObject.ActiveInHierarchy: true } dialog ? dialog : null;

    /// <summary>Returns null until the overlay has been loaded.</summary>
    public UiPalaceLevelUpgradeOverlay? IsPalaceUpgradeLoaded() => Find<UiPalaceLevelUpgradeOverlay>(Screen);

    public static bool IsPalaceUpgradeOverlayVisible() => OverlayStack?.IsOpen(OverlayType.PalaceUpgrade) == true;

    public static void ShowPalaceUpgradeOverlay(bool show)
    {
        // Closing is guarded by the check that the overlay is open, whereas showing pushes it
        // without asking.
        if (show) OverlayStack?.Push(OverlayType.PalaceUpgrade, null);
        else if (IsPalaceUpgradeOverlayVisible()) OverlayStack?.Close(OverlayType.PalaceUpgrade, immediate: false);
    }

    /// <summary>
    /// Without a dialog manager the comparison is null against a type, which is false, so nothing
    /// counts as open.
    /// </summary>
    static bool IsOpen(DialogType type) => DialogManager?.GetCurrentDialogType() == type;

    T? Part<T>(DialogType dialog) where T : Component => Part<T>(IsOpen(dialog));
    T? Part<T>(params ReadOnlySpan<UiBuildingType> buildings) where T : Component =>
        Part<T>(IsOpen(DialogType.Building) && buildings.Contains(SelectionModel.BuildingType));
    /// <summary>
    /// A closed dialog passes null as the place to search, which leaves Find with its cache alone.
    /// </summary>
    T? Part<T>(bool isOpen) where T : Component => Find<T>(isOpen ? GetCurrentDialog()?.SceneObject : null);

    T? Find<T>(SceneObject? within, bool inactive = false) where T : Component
    {
        // OrNone lets a destroyed component count as missing, so it is searched for again and its
        // entry overwritten.
        if (m_screenParts.GetValueOrDefault(typeof(T)).OrNone() is T known) return known;
        if (within?.GetInChildren<T>(inactive) is not { } found) return null;
        m_screenParts[typeof(T)] = found;
        return found;
    }
}
