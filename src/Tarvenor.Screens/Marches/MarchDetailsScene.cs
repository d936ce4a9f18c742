/*
 * Fill puts the row of the march above a scrolling area with four sections: resources, troops,
 * injured troops and guardians. Section builds the frame of each, while TroopList and GuardianList
 * build a single entry row and hand it to a list. The finished objects are wired into
 * UiMarchEntryDetailed, and the overlay component comes last because it needs both that and the
 * row.
 */
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Styles;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Screens.Rewards;
using Tarvenor.Ui.Widgets.Lists;
using Tarvenor.Ui.Widgets.Pictures;
using Tarvenor.Ui.Widgets.Scrolling;

namespace Tarvenor.Ui.Screens.Marches;

/// <summary>Builds the details of a march.</summary>
[SceneBuilder("Overlay.AffairsMarches")]
sealed class MarchDetailsScene() : OverlayScene("base.title.AffairsMarches")
{
    const float REWARD = 72;
    const int MOST_HEIGHT = 560, REWARDS_IN_A_LINE = 4;

    protected override void Fill(SceneObject window, PanelPart panel)
    {
        var row = panel.Content.March();
        var sections = panel.Content.ScrollFrom(MOST_HEIGHT);
        var details = window.Add<UiMarchEntryDetailed>(d =>
        {
            d.m_generalInfo = row;
            (d.m_resources, var resources) = Section(sections, "base.affairs.category_resources");
            d.m_resourcesList = resources.RewardList(REWARD);
            // At most 4 rewards of size 72 stand side by side before a new line starts.
            d.m_resourcesList.m_mostInALine = REWARDS_IN_A_LINE;
            (d.m_troops, var troops) = Section(sections, "base.label.troops");
            d.m_troopsList = TroopList(troops);
            (d.m_injuredTroops, var injured) = Section(sections, "base.label.injured");
            d.m_injuredTroopsList = TroopList(injured);
            (d.m_guardians, var guardians) = Section(sections, "base.label.guardian");
            d.m_guardiansList = GuardianList(guardians);
        });
        window.Add<UiMarchDetailsOverlay>(o => (o.m_marchEntry, o.m_details) = (row, details));
    }

    /// <summary>
    /// Returns the section for the details component and also its rows, because the caller still
    /// has to put a list into them.
    /// </summary>
    static (UiMarchEntryDetailed.Section Section, SceneObject Rows) Section(SceneObject sections, string key)
    {
        var whole = sections.Column(Theme.Tight, name: key);
        whole.Section(UiTextTools.Localize(key));
        var rows = whole.Column(Theme.Tight, name: "Rows");
        // Placed beside the rows and not inside them, so that either can be shown without the
        // other.
        var unknown = whole.Text(UiTextTools.Localize("base.marches.nothing_known"), Theme.Quiet, name: "Unknown");
        return (new(whole, rows, unknown.SceneObject), rows);
    }

    static UiList TroopList(SceneObject rows)
    {
        var row = Row(rows, Theme.Row56, out var icon);
        var name = row.Text("", Theme.Body, name: "Troop");
        // The name takes the spare width, which keeps the amount at the right edge.
        name.SceneObject.Flexible();
        var amount = row.Text("", Theme.Value, Align.MiddleRight, "Amount");
        var entry = row.Add<UiMarchTroopsEntry>(e => (e.m_icon, e.m_troopType, e.m_amount) = (icon, name, amount));
        // The list sits on the object that holds the entry row.
        return rows.Add<UiList>(l => l.m_entry = entry);
    }

    static UiList GuardianList(SceneObject rows)
    {
        var row = Row(rows, Theme.Row72, out var icon);
        var (name, level) = row.Pair("", "");
        // Tints only the name, not the level.
        var color = row.Add<UiQualityColor>(c => (c.m_mode, c.m_targets) = (UiQualityColor.Mode.Guardian, [name]));
        var entry = row.Add<UiMarchGuardiansEntry>(e => (e.m_icon, e.m_name, e.m_level, e.m_uiQualityColor) = (icon, name, level, color));
        return rows.Add<UiList>(l => l.m_entry = entry);
    }

    static SceneObject Row(SceneObject rows, float height, out UiIcon icon)
    {
        var row = rows.Row(height, "Entry").SceneObject;
        // Smaller than the row by one gap, so the picture does not touch its edges.
        icon = row.GameIcon(height - Theme.Gap);
        return row;
    }
}
