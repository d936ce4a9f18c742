/*
 * Builds the march section of the main screen from top to bottom: a row to join, the scrolling
 * marches or a note that there are none, and a row to send all home. BuildingMarches assembles
 * these and gives them to UiAllianceBuildingMarchesListView. March builds a single march and is
 * used twice, once for the leader in TopArea and once as the template of the list, so a change to
 * it affects both. Action and Localize are small helpers for buttons and texts.
 */
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Screens.MapCards;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.Troops;

namespace Tarvenor.Ui.Screens.AllianceBuildings.Marches;

/// <summary>Builds the list of marches at a building.</summary>
static class AllianceBuildingMarchParts
{
    /// <summary>
    /// Minimum width of the action buttons; a longer caption can still widen them.
    /// </summary>
    const float ACTION = 176;

    /// <summary>
    /// Adds to the given column and attaches the view to that same column, so it should be called
    /// once per column.
    /// </summary>
    public static UiAllianceBuildingMarchesListView BuildingMarches(this SceneObject column)
    {
        var join = column.Row(Theme.Row72, "Join").SceneObject;
        join.Text(Localize("march_available"), Theme.Body, name: "Hint").SceneObject.Flexible();
        // Has only a blank caption, unlike the disband button, whose caption is fixed below.
        var joinButton = Action(join, ButtonKind.Green);
        var marches = column.Column(name: "List").Flexible(height: 1);
        // Stands beside the scrolling list, not inside it, so that the view can switch between the
        // two containers.
        var none = column.Empty("march/Attack", Localize("none"));
        var rows = marches.Scroll();
        // Goes into the scroll area before the list, so the leader scrolls along with the other
        // marches and stands above them.
        var top = TopArea(rows);
        // Serves as the template of the list, not as a march to be shown in its own right.
        var march = March(rows);
        var list = rows.Add<UiAllianceBuildingMarchesList>(l => l.m_entryTemplate = march);
        var disband = column.Row(Theme.Row72, "Send all home").SceneObject;
        disband.Text(Localize("disband_whole_march"), Theme.Body, name: "Hint").SceneObject.Flexible();
        var disbandButton = Action(disband, ButtonKind.Red, Localize("disband"));
        return column.Add<UiAllianceBuildingMarchesListView>(v =>
        {
            v.m_topArea = top;
            v.m_marchesList = list;
            v.m_marchesContainer = marches;
            v.m_noMarchesContainer = none;
            v.m_join = join;
            v.m_joinButton = joinButton;
            v.m_disbandAll = disband;
            v.m_disbandButton = disbandButton;
        });
    }

    /// <summary>
    /// Builds the leader's part: headline, a warning for a missing leader, and the leader's march.
    /// All three are created here, and the component gets each one separately to show what applies.
    /// </summary>
    static UiAllianceBuildingMarchesListTopArea TopArea(SceneObject rows)
    {
        var area = rows.Column(Theme.Tight, name: "Leader");
        var headline = area.Text(UiTextTools.Localize("base.alliance_buildings.march_leader"), Theme.Label, name: "Headline");
        var warning = area.Lines(UiTextTools.Localize("base.alliance_buildings.march_leader_missing"), Theme.Small.In(Theme.Warning), name: "No guardian");
        var master = March(area);
        // The component is added to the scroll area and not to the area it controls, so it is not
        // on the object that gets hidden with m_guardianMasterContainer.
        return rows.Add<UiAllianceBuildingMarchesListTopArea>(t =>
        {
            t.m_guardianMasterContainer = area;
            t.m_headline = headline.SceneObject;
            t.m_missingGuardianWarning = warning.SceneObject;
            t.m_guardianMasterMarchView = master;
        });
    }

    /// <summary>
    /// A march is a column: the visible row on top, with the gathering bar and the army below it.
    /// The texts start empty and are filled through UiAllianceBuildingMarchView.
    /// </summary>
    static UiAllianceBuildingMarchView March(SceneObject rows)
    {
        var march = rows.Column(Theme.Tight, name: "March");
        var row = march.Row<Button>(name: "Row").SceneObject;
        var face = row.Face(Theme.Row72, "avatar_1", Theme.Of(Relation.Ally));
        var texts = row.Column(0, name: "Texts").Flexible();
        var title = texts.Line(Theme.Tight, name: "Title");
        var name = title.Text("", Theme.Heading, name: "Name");
        var fold = title.Sign(Sign.Down, Theme.Sand300, Theme.SmallSign);
        var work = texts.Line(Theme.Tight, name: "Work");
        var state = work.Text("", Theme.Small, name: "State");
        work.Icon("symbol/m_totalTroopAmount", Theme.SmallSign);
        var amount = work.Text("", Theme.Strong, name: "Troops");
        // Clock and time form a group of their own, so that they can be hidden without touching
        // state and troop count.
        var way = work.Line(Theme.Tight, name: "Way");
        way.Sign(Sign.Clock, Theme.Gold400, Theme.SmallSign);
        var time = way.Text("", Theme.Strong, name: "Time").AsTime();
        var speedUp = row.Tool(Sign.Speedup, ButtonKind.Yellow).Add<UiButton>();
        var action = Action(row, ButtonKind.DarkBlue);
        // These two are added to the column rather than the row, so they appear below it at full
        // width.
        var farming = march.FarmingMarch();
        var army = march.RallyArmy();
        return march.Add<UiAllianceBuildingMarchView>(m =>
        {
            m.m_profileImage = face;
            m.m_playerName = name;
            m.m_workingState = state;
            m.m_troopAmount = amount;
            m.m_marchingGroup = way;
            m.m_marchTimeFormatter = time;
            m.m_speedUpButton = speedUp;
            // The info button is the row itself; the arrow in m_infoSign is only a sign. The
            // speed-up and action buttons inside the row are separate buttons.
            m.m_infoButton = row.Add<UiButton>();
            m.m_infoSign = fold;
            m.m_actionButton = action;
            m.m_farmingComponent = farming;
            m.m_rallyArmy = army;
        });
    }

    /// <summary>
    /// The caption is optional because the join and march buttons get theirs later. AtLeast keeps
    /// the buttons from shrinking below the common width while a caption is short.
    /// </summary>
    static UiButton Action(SceneObject row, ButtonKind kind, string caption = " ")
    {
        var button = row.Button(kind, caption);
        button.SceneObject.AtLeast(ACTION);
        return button.Add<UiButton>();
    }

    /// <summary>
    /// Takes only the last part of the key, such as "none", and looks it up under the marches
    /// prefix. Keys from elsewhere, like those in TopArea, must go through UiTextTools directly.
    /// </summary>
    static string Localize(string key) => UiTextTools.Localize("base.alliance_buildings_marches", key, useCache: true);
}
