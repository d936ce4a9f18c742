/*
 * Handles the map's locator, the march setup and the ids that start with "hunt". Such an id leads
 * to the floater that opens the watchtower, to one of the watchtower's tabs, or to a proposed
 * target in its list. The ending of the id decides which, and a target is returned only once its
 * tab is selected.
 */
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Screens.Locators;
using Tarvenor.Ui.Screens.MarchSetups;
using Tarvenor.Ui.Screens.Watchtowers;
using Tarvenor.Ui.Widgets.Floaters;
using static Tarvenor.Core.StringExtensions;

namespace Tarvenor.Ui.Screens.Tutorials;

/// <summary>Finds elements of the world map, and of the screens that lead there.</summary>
public sealed partial class TutorialView
{
    static readonly UiResourceType[] s_gathered = [UiResourceType.Brick, UiResourceType.Food, UiResourceType.Gold];

    /// <summary>
    /// Reused between searches to spare a new list, so it has to be cleared before each one.
    /// </summary>
    readonly List<UiFloater> m_floaters = [];

    LocatorDialogView? Locator => Find<LocatorDialogView>(Screen);
    UiMarchSetupDialog? MarchSetup => Part<UiMarchSetupDialog>(DialogType.MarchSetup);

    SceneObject? GetFloater(string id)
    {
        if (!StartsWith(id, "hunt")) return null;
        m_floaters.Clear();
        Screen?.GetAllInChildren(m_floaters);
        return ButtonOf(m_floaters.Find(floater => floater is UiOpenDialogFloater { m_dialogType: DialogType.Watchtower })?.m_button);
    }

    SceneObject? GetHuntEntry(string id)
    {
        // Tabs are tested first: hunt_resource selects a tab, while hunt_resource_any_but_worship
        // has another ending and goes on to the targets.
        if (IsHuntTab(id, out var mode)) return IsOpen(DialogType.Watchtower) ? ButtonOf(ActionBar?.GetButton(mode)) : null;
        if (EndsWith(id, "resource_any_but_worship")) return GetTarget(WmEntityType.FarmingGround, target => s_gathered.Contains(target.FarmingGroundType));
        return EndsWith(id, "monster") ? GetTarget(WmEntityType.Monster, _ => true) : null;
    }

    static bool IsHuntTab(string id, out UiActionButtonType mode)
    {
        mode = id switch
        {
            _ when EndsWith(id, "resource") => UiActionButtonType.WatchtowerModeFarmingGrounds,
            _ when EndsWith(id, "beast") => UiActionButtonType.WatchtowerModeMonsters,
            _ when EndsWith(id, "dungeon") => UiActionButtonType.WatchtowerModeDungeons,
            _ => UiActionButtonType.Invalid,
        };
        // Invalid marks an id that names no tab.
        return mode != UiActionButtonType.Invalid;
    }

    /// <summary>
    /// Takes the first entry that fits, in list order. If the button of that entry is hidden the
    /// result is null, and later entries are not tried.
    /// </summary>
    SceneObject? GetTarget(WmEntityType mode, Func<UiAffairsProposedTargetsListEntry, bool> isMeant)
    {
        if (SelectionModel.SelectedWatchtowerMode != mode || WatchtowerTargets is not { } targets) return null;
        for (int i = 0; i < targets.GetEntryCount(); i++)
            if (targets.GetEntry(i) is UiAffairsProposedTargetsListEntry entry && isMeant(entry)) return ButtonOf(entry.m_btGoTo);
        return null;
    }
}
