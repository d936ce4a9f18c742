/*
 * Builds the widgets of the page in code and puts them into the fields of two components,
 * UiAllianceRallyDetailList for the page and UiAllianceRallyDetailEntry for a participant. Fill
 * makes the two columns, has Entry build one participant row inside the scroll content, and adds
 * the list component to that content. Target then fills the left column and writes straight into
 * the list's fields. No rally is read here; showing its data is left to the components.
 */
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Selections;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Screens.Dungeons;
using Tarvenor.Ui.Screens.MapCards;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.Places;
using Tarvenor.Ui.Widgets.ProgressBars;
using Tarvenor.Ui.Widgets.Troops;

namespace Tarvenor.Ui.Screens.Alliances.Rallies;

/// <summary>Builds the page of one rally: its target on the left, its participants on the right.</summary>
sealed class RallyDetailPage : IAlliancePage
{
    /// <summary>
    /// Fixed widths, so that the same parts line up from row to row; flexible parts take what is
    /// left.
    /// </summary>
    const float TARGET = 512, ACTION = 176, JOIN = 264, ARRIVAL = 216;

    public AllianceSubScreenType Type => AllianceSubScreenType.AllianceRallyDetail;
    /// <summary>
    /// Shared with the rally overview, which is also where the back button leads.
    /// </summary>
    public UiActionButtonType Button => UiActionButtonType.AllianceRally;
    public AllianceSubScreenType BackButtonTarget => AllianceSubScreenType.AllianceRally;

    public UiServerDrivenView Fill(SceneObject panel, UiAlliancesDialog dialog)
    {
        var target = panel.Column(name: "Target").Sized(width: TARGET);
        var people = panel.Column(name: "People").Flexible();
        var scroll = people.List();
        var rows = scroll.Content!.SceneObject;
        var entry = Entry(rows);
        // The component sits on the object that holds the rows. Target sets fields of the list, so
        // it can only be called once the list exists.
        return rows.Add<UiAllianceRallyDetailList>(list =>
        {
            list.m_entry = entry;
            list.m_parentScrollRect = scroll;
            list.m_dialog = dialog;
            Target(target, list);
        });
    }

    static void Target(SceneObject column, UiAllianceRallyDetailList list)
    {
        // Both headers are built, because the kind of target is not known yet. RallyTargets.Show
        // can turn on the one that fits.
        var enemy = column.Row<Button>(name: "Enemy");
        list.m_apostateHeaderBase = enemy.SceneObject.ApostateHeader();
        list.m_allianceBuildingHeaderBase = column.Row(name: "Building").SceneObject.AllianceBuildingHeader();
        list.m_hint = column.Lines("", Theme.Quiet, name: "Hint");
        var facts = column.Column(0, name: "Facts");
        var time = facts.Stat(UiTextTools.Localize("base.label.rally_starts_in"), "", "symbol/m_time");
        // The caption is handed over as well as the value, so that the list can change its words
        // with the rally's state.
        list.m_state = time.Label;
        list.m_remainingTimeFormatter = time.Value.AsTime();
        list.m_troopsAmount = facts.Stat(UiTextTools.Localize("base.label.army"), "", "symbol/power").Value;
        list.m_progressBar = column.ProgressBar(UiGenericProgressBar.ProgressAppearanceType.TimerDefault);
        list.m_progressBar.HideValues();
        list.m_location = column.LocationLink(withDistance: true);
        list.m_apostatesArmy = column.Scroll().RallyArmy();
    }

    /// <summary>
    /// One row holds both forms of a place: taken, with the player and his march, and free, with
    /// the join buttons. Each form is a group of its own, so that the entry can show one and hide
    /// the other.
    /// </summary>
    static UiAllianceRallyDetailEntry Entry(SceneObject rows)
    {
        var entry = rows.Column(Theme.Tight, name: "Participant");
        var header = entry.Row(name: "Header").SceneObject;
        var filled = header.Line(name: "Player").Flexible();
        var face = filled.Face(Theme.Row72, "avatar_1", Theme.Of(Relation.Ally));
        var (name, troops) = filled.Pair("", "");
        // Pair returns only its two texts, so their common parent is made flexible here. It takes
        // the spare width and pushes the arrival and the buttons to the right.
        name.Transform.Parent!.SceneObject.Flexible();
        var arrival = filled.Column(0, name: "Arrival").Sized(width: ARRIVAL);
        var (marching, rest) = (arrival.Text("", Theme.Small, Align.MiddleRight, "State"), arrival.Text("", Theme.Value, Align.MiddleRight, "Rest").AsTime());
        var hurry = filled.Tool(Sign.Bolt, ButtonKind.Yellow).Add<UiButton>();
        var action = filled.Button(ButtonKind.Red, " ");
        action.SceneObject.Sized(width: ACTION);
        var info = filled.Tool(Sign.Down);

        var free = header.Line(name: "Free place").Flexible();
        var place = free.Box("Place").Sized(Theme.Row72, Theme.Row72);
        place.Plate(Looks.Ghost);
        place.Sign(Sign.Plus, Theme.Sand100);
        free.Text(UiTextTools.Localize("base.rallies.free_place"), Theme.Quiet, name: "Caption").SceneObject.Flexible();
        string join = UiTextTools.Localize("base.setuparmy.join_rally_button_label");
        // The captions are the same, but only this button shows a stamina price. It becomes
        // m_joinButton and the other m_joinButtonPvP.
        var hunt = free.Button(ButtonKind.Green, join, price: "0", glyph: "resource/m_stamina");
        var attack = free.Button(ButtonKind.Green, join);
        foreach (var button in new[] { hunt, attack }) button.SceneObject.Sized(width: JOIN);

        var hint = entry.Banner("symbol/info", Theme.Sky, " ");
        var army = entry.RallyArmy();
        army.SceneObject.Plate(Looks.Card);
        // Relies on RallyArmy putting a VerticalLayout on its object; without one, this line would
        // throw.
        army.SceneObject.Get<VerticalLayout>()!.Padding = new(Theme.Gap);
        return entry.Add<UiAllianceRallyDetailEntry>(e =>
        {
            e.m_headerGroup = header;
            e.m_filledSlotGroup = filled;
            e.m_profileImage = face;
            e.m_playerName = name;
            e.m_troopAmount = troops;
            e.m_marchingText = marching;
            e.m_remainingMarchingTimeFormatter = rest;
            e.m_speedUpButton = hurry;
            e.m_actionLook = action;
            e.m_actionButton = action.Add<UiButton>();
            e.m_infoButton = info.Add<UiButton>();
            e.m_infoButtonImage = info.Sign!;
            e.m_freeSlotGroup = free;
            e.m_joinButton = hunt.Add<UiButton>();
            e.m_joinButtonPvP = attack.Add<UiButton>();
            e.m_hintGroup = hint;
            e.m_hintText = hint.Get<BannerPart>()!.Title;
            e.m_rallyArmy = army;
        });
    }
}
