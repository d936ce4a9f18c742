/*
 * Builds the widgets of the war list in code and hands them to the components that show the data.
 * Fill makes one entry with both forms of a war, a single rally from FriendlyRally and a war over
 * a building from BuildingWar, and gives it to the list together with the notice for an empty
 * page. BuildingWar calls Rallies for friends and for enemies, each time with the method that
 * makes the row. The widgets are made first, and the component that refers to them is added last
 * and gets its fields in the callback.
 */
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Selections;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Screens.AllianceBuildings;
using Tarvenor.Ui.Screens.Dungeons;
using Tarvenor.Ui.Screens.MapCards;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.Loops;
using Tarvenor.Ui.Widgets.Places;
using Tarvenor.Ui.Widgets.ProgressBars;

namespace Tarvenor.Ui.Screens.Alliances.Rallies;

/// <summary>Builds the page with all wars of the alliance.</summary>
sealed class RallyOverviewPage : IAlliancePage
{
    /// <summary>
    /// Fixed widths for the parts of a rally row and for the button of a building; the army column
    /// takes the rest.
    /// </summary>
    const float TARGET = 400, LEADER = 256, TIME = 264, GO_TO = 264;

    public AllianceSubScreenType Type => AllianceSubScreenType.AllianceRally;
    public UiActionButtonType Button => UiActionButtonType.AllianceRally;

    public UiServerDrivenView Fill(SceneObject panel, UiAlliancesDialog dialog)
    {
        var column = panel.Column(name: "Wars").Flexible();
        // Free takes the notice out of the column's flow and Stretch lays it over the whole
        // column, so that it takes no room from the rows.
        var none = column.Empty("action/m_alliancesRally", UiTextTools.Localize("base.rallies.no_rally")).Free();
        none.Rect!.Stretch();
        var rows = column.Scroll();
        var entry = rows.Column(name: "War");
        var (rally, building) = (FriendlyRally(entry, dialog), BuildingWar(entry, dialog));
        return rows.Add<UiAllianceRallyOverviewList>(list =>
        {
            list.m_emptyInfo = none;
            // The entry gets both forms, so that a war of either kind can use the same entry.
            list.m_entry = entry.Add<UiAllianceWarOverviewEntry>(war => (war.rallyOverview, war.allianceBuildingWarOverview) = (rally, building));
        });
    }

    /// <summary>
    /// Used for a rally that stands alone and again for the friendly rows under a building, so a
    /// change here shows in both.
    /// </summary>
    static UiAllianceFriendlyRallyOverviewInfo FriendlyRally(SceneObject parent, UiAlliancesDialog dialog)
    {
        var row = parent.Row<Button>(Theme.Row120, "Rally").SceneObject;
        var open = row.Add<UiButton>();
        var target = row.Line(name: "Target").Sized(width: TARGET);
        var enemy = target.Line(name: "Enemy").Flexible();
        // Both headers are flexible parts of the target's fixed width, so when one is hidden the
        // other can take it all.
        var (apostate, building) = (enemy.ApostateHeader(onlyPicture: true), target.Line(name: "Building").Flexible().AllianceBuildingHeader());

        var leader = row.Column(0, name: "Leader").Sized(width: LEADER);
        leader.Text(UiTextTools.Localize("base.report.role_rally_leader"), Theme.Small);
        var name = leader.Text("", Theme.Value, name: "Name");
        var link = leader.LocationLink(withDistance: false);

        // In a narrow window, the state takes two lines beside the portraits.
        var army = row.Column(Theme.Tight, name: "Army").Flexible();
        army.Get<LayoutElement>()!.MinWidth = -1;
        var participants = Participants(army);
        var troops = army.Text("", Theme.Small, name: "Troops");

        var when = row.Column(0, name: "Time").Sized(width: TIME);
        // TIME is the wanted width, not the least one: with a minimum of 0 the column can give way
        // in a narrow window, and the state text can wrap.
        when.Get<LayoutElement>()!.MinWidth = 0;
        var state = when.Lines("", Theme.Small, align: Align.MiddleRight, name: "State");
        var time = when.Text("", Theme.Value.In(Theme.Gold400), Align.MiddleRight, "Rest").AsTime();
        var progress = when.ProgressBar(UiGenericProgressBar.ProgressAppearanceType.TimerDefault);
        progress.HideValues();
        row.Sign(Sign.Next, Theme.Sand300, Theme.SmallSign);
        return row.Add<UiAllianceFriendlyRallyOverviewInfo>(card =>
        {
            card.m_dialog = dialog;
            card.m_backgroundButton = open;
            card.m_apostateHeaderBase = apostate;
            card.m_buildingHeader = building;
            card.m_playerName = name;
            card.m_mapLink = link;
            card.m_rallyParticipants = participants;
            card.m_troopsAmount = troops;
            card.m_state = state;
            card.m_remainingTimeFormatter = time;
            card.m_progressBar = progress;
        });
    }

    /// <summary>
    /// Makes one portrait and one free slot as patterns for the line. Both use Row56, so that taken
    /// and free places have the same size.
    /// </summary>
    static UiAllianceRallyParticipants Participants(SceneObject parent)
    {
        var line = parent.Line(Theme.Tight, name: "Participants").Sized(height: Theme.Row56);
        var face = line.Face(Theme.Row56, "avatar_1", Theme.Of(Relation.Ally));
        var free = line.Box("Free").Sized(Theme.Row56, Theme.Row56);
        free.Plate(Looks.Ghost);
        var sign = free.Sign(Sign.Plus, Theme.Sand100);
        var slot = free.Add<UiEmptyParticipantSlot>(s => (s.m_image, s.m_alphaPulse) = (sign, free.Add<UiAlphaPulse>()));
        return line.Add<UiAllianceRallyParticipants>(p => (p.m_entry, p.m_emptyEntryPrefab) = (face, slot));
    }

    static UiAllianceBuildingWarOverviewInfo BuildingWar(SceneObject parent, UiAlliancesDialog dialog)
    {
        var card = parent.Card();
        var head = card.Row(name: "Building").SceneObject;
        var building = head.Line(name: "Target").Flexible().AllianceBuildingHeader();
        var goTo = head.Button(ButtonKind.LightBlue, " ", Sign.Eye);
        goTo.SceneObject.Sized(width: GO_TO);
        var state = card.Line(Theme.Pad, name: "State");
        var progress = card.BuildingProgress();
        // The first key is for an enemy's building, the second for our own: our rallies attack the
        // former and defend the latter. The lambda passes on the dialog, which Rallies does not
        // know; EnemyRally needs none and fits as it is.
        var friends = Rallies(card, "Friends", "base.rallies.war_our_attacks", "base.rallies.war_our_defence", rows => FriendlyRally(rows, dialog));
        var enemies = Rallies(card, "Enemies", "base.rallies.war_other_attacks", "base.rallies.war_attacks_on_us", EnemyRally);
        return card.Add<UiAllianceBuildingWarOverviewInfo>(war =>
        {
            war.m_building = building;
            war.m_statusComponent = state.BuildingStatus();
            war.m_additionalInfo = state.BuildingInfo();
            war.m_progressBar = progress;
            war.m_actionButton = goTo.Add<UiButton>();
            war.m_actionButtonText = goTo.Caption!;
            war.m_friendlyRallyContainer = friends;
            war.m_enemyRallyContainer = enemies;
        });
    }

    /// <summary>
    /// The row from makeCard gets a column of its own below the head, so that further rows there
    /// stay under their headline. Both kinds of row fit the Func, because its return type is their
    /// common base class.
    /// </summary>
    static UiAllianceBuildingRallyContainer Rallies(
        SceneObject card, string name, string enemyKey, string ownKey, Func<SceneObject, UiAllianceRallyOverviewInfoBase> makeCard)
    {
        var column = card.Column(Theme.Tight, name: name);
        var head = column.Line(name: "Head").Sized(height: Theme.Heading.Line);
        var headline = head.Text("", Theme.Heading, name: "Headline");
        // Takes the spare width, so that the amount stands at the right edge.
        headline.SceneObject.Flexible();
        var amount = head.Text("", Theme.Value, Align.MiddleRight, "Amount");
        var entry = makeCard(column.Column(Theme.Tight, name: "Rallies"));
        return column.Add<UiAllianceBuildingRallyContainer>(container =>
        {
            container.m_headlineEnemyKey = enemyKey;
            container.m_headlineOwnKey = ownKey;
            container.m_ralliesHeadline = headline;
            container.m_ralliesAmountText = amount;
            container.m_rallyEntry = entry;
        });
    }

    static UiAllianceEnemyRallyOverviewInfo EnemyRally(SceneObject rows)
    {
        var row = rows.Row<Button>(name: "Enemy").SceneObject;
        var face = row.Face(Theme.Row72, "avatar_1", Theme.Of(Relation.Hostile));
        var (name, troops) = row.Pair("", "");
        name.Transform.Parent!.SceneObject.Flexible();
        var time = row.Text("", Theme.Value, Align.MiddleRight, "Rest").AsTime();
        return row.Add<UiAllianceEnemyRallyOverviewInfo>(card =>
        {
            // The button sits on the row itself, so that the whole row takes the click.
            card.m_backgroundButton = row.Add<UiButton>();
            card.m_playerProfileImage = face;
            card.m_playerNameText = name;
            card.m_troopsText = troops;
            card.m_remainingTimeFormatter = time;
        });
    }
}
