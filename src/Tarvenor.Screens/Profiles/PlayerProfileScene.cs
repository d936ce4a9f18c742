/*
 * Builds the two halves of the profile and fills the fields of UiPlayerProfileDialog with the
 * parts on the left. Person calls Alliance, Vip and Stamina, which each build a section and put a
 * component of its own on it, so the view holds sections instead of their single texts. The right
 * half is made from the table s_stats, one row for each entry, and those rows are not handed to
 * the view: their entry components carry all that they need to find their values. Texts and bars
 * start empty.
 */
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Screens.Alliances;
using Tarvenor.Ui.Screens.Alliances.Members;
using Tarvenor.Ui.Widgets.Buttons;
using static Tarvenor.Ui.Screens.Profiles.UiPlayerProfileStatsEntry;

namespace Tarvenor.Ui.Screens.Profiles;

/// <summary>Builds the profile of a player: who he is on the left, what he has done on the right.</summary>
[SceneBuilder("Dialog.PlayerProfile")]
sealed class PlayerProfileScene : FullScreenScene
{
    const float FACE = 120;

    /// <summary>
    /// The order here is the order on the screen. Label is the end of a text key: "win_ratio"
    /// becomes "base.player_profile.stat_win_ratio". A Ratio names two statistics, here BATTLES_WON
    /// and BATTLES_LOST, an Absolute only the first, and an External neither.
    /// </summary>
    static readonly (string Label, StatType Type, string StatA, string StatB)[] s_stats =
    [
        ("palace_level", StatType.External, "", ""), ("win_ratio", StatType.Ratio, "BATTLES_WON", "BATTLES_LOST"),
        ("attacks_won", StatType.Absolute, "ATTACKS_WON", ""), ("defenses_won", StatType.Absolute, "DEFENSES_WON", ""),
        ("troops_killed", StatType.Absolute, "TROOPS_KILLED", ""), ("troops_lost", StatType.Absolute, "TROOPS_LOST", ""),
        ("cities_defeated", StatType.Absolute, "CITIES_DEFEATED", ""), ("monsters_killed", StatType.Absolute, "MONSTERS_KILLED", ""),
        ("apostates_killed", StatType.Absolute, "APOSTATES_KILLED", ""), ("help_given", StatType.Absolute, "ALLIANCE_HELP_GIVEN", ""),
        ("resources_traded", StatType.Absolute, "RESOURCES_TRADED", ""),
    ];

    protected override void Fill(SceneObject screen, UiDialog dialog)
    {
        dialog.m_topBarTitle = "base.title.PlayerProfile";
        dialog.m_hideBottomBar = true;
        screen.Veil();
        var panel = screen.FullPanel(tabs: false);
        // Added before the parts exist, unlike in scenes that fill their view last, because Person
        // writes its fields one by one as it builds.
        var view = screen.Add<UiPlayerProfileDialog>();
        Person(panel.Column(name: "Person").Sized(width: Theme.Column), view);
        var deeds = panel.Card().Flexible().Column(name: "Deeds").Flexible(height: 1);
        deeds.Section(UiTextTools.Localize("base.player_profile.deeds"));
        var rows = deeds.Column(0, name: "Rows");
        // To show another statistic of the player, a line in the table and a text for its key are
        // enough; External ones also need a change in Stat.
        foreach (var (label, type, first, second) in s_stats) Stat(rows, $"base.player_profile.stat_{label}", type, first, second);
    }

    static void Person(SceneObject column, UiPlayerProfileDialog view)
    {
        var head = column.Line(name: "Head").Sized(height: FACE);
        var face = head.Face(FACE, "avatar_1", Theme.Of(Relation.Neutral));
        view.m_image = face.Portrait();
        var names = head.Column(0, name: "Names").Flexible();
        view.m_playerName = names.Text("", Theme.Subtitle, name: "Name");
        view.m_playerTitle = names.Text("", Theme.Strong.In(Theme.Gold400), name: "Title");
        // This button and the ones below are built for every profile, with no test here of whose
        // it is. The view gets them and has to decide which of them apply.
        view.m_showTitleDetailsButton = head.Tool(Sign.Crown).Add<UiButton>();
        view.m_editPlayerNameButton = head.Tool(Sign.Edit).Add<UiButton>();
        view.m_playerPower = column.Stat(UiTextTools.Localize("base.label.power"), "", "symbol/power");
        view.m_allianceInfo = Alliance(column);
        view.m_vipStatus = Vip(column);
        view.m_staminaContainer = Stamina(column);
        column.Space();
        var actions = MemberCardParts.Actions(column, "Actions");
        view.m_changePlayerAvatarButton = MemberCardParts.Action(actions, "base.player_profile.change_avatar", Sign.Player);
        view.m_sendMailButton = MemberCardParts.Action(actions, "base.label.write_message", Sign.Mail);
        view.m_gotoButton = MemberCardParts.Action(actions, "base.alliances.go_to_city", Sign.Pin);
        // The only action that the view does not get as a button. Its link component sits on the
        // button itself and is given that same button, so it can work without the view.
        var ranking = MemberCardParts.Action(actions, "base.player_profile.ranking", Sign.Trophy);
        view.m_leaderboardsLink = ranking.Add<UiLeaderboardsLink>(link => link.m_optionalButton = ranking);
    }

    static UiPlayerProfileAllianceInfo Alliance(SceneObject column)
    {
        var row = column.Row(Theme.Row72, "Alliance").SceneObject;
        var emblem = row.Emblem(Theme.Row56);
        var rank = row.RankImage();
        // Pair returns the name first and the tag second, while the assignment below lists the tag
        // first; keep both orders in mind when changing either.
        var (name, tag) = row.Pair("", "");
        // The object that holds both texts is made flexible, not the name alone, so that the pair
        // as a whole takes the free width between the rank and the info button.
        name.Transform.Parent!.SceneObject.Flexible();
        var details = row.Tool(Sign.Info, ButtonKind.LightBlue).Add<UiButton>();
        return row.Add<UiPlayerProfileAllianceInfo>(info =>
            (info.m_emblem, info.m_tag, info.m_name, info.m_rank, info.m_detailsButton) = (emblem, tag, name, rank, details));
    }

    static UiVipStatus Vip(SceneObject column)
    {
        var row = column.Row(Theme.Row72, "VIP").SceneObject;
        var star = row.Sign(Sign.Star, Theme.Gold400);
        var texts = row.Column(Theme.Tight, name: "Texts").Flexible();
        // As high as a line in the style of the level, the text that is set in Theme.Value below.
        var line = texts.Line(name: "Line").Sized(height: Theme.Value.Line);
        var level = line.Text("", Theme.Value, name: "Level");
        // Takes the free width of the line and so pushes the points and the next level to the
        // right.
        level.SceneObject.Flexible();
        var points = line.Text("", Theme.Label, Align.MiddleRight, "Points");
        var next = line.Text("", Theme.Strong.In(Theme.Gold400), Align.MiddleRight, "Next level");
        var progress = texts.Bar(0, Theme.Gold400, thin: true);
        var details = row.Tool(Sign.Info, ButtonKind.LightBlue).Add<UiButton>();
        return row.Add<UiVipStatus>(vip =>
        {
            vip.m_targetImage = star;
            vip.m_levelText = level;
            vip.m_vipPoints = points;
            vip.m_nextLevelText = next;
            vip.m_progressBar = progress;
            vip.m_infoButton = details;
        });
    }

    /// <summary>
    /// Returns the whole section and not its component, because the view keeps it as
    /// m_staminaContainer, with heading, bar and time together. The component on it already has its
    /// bar and its time.
    /// </summary>
    static SceneObject Stamina(SceneObject column)
    {
        var box = column.Column(Theme.Tight, name: "Stamina");
        box.Section(UiTextTools.GetResourceTypeName(UiResourceType.Stamina));
        var bar = box.Bar(0, Theme.Turquoise400);
        var time = box.Stat(UiTextTools.Localize("base.player_profile.full_in"), "", "symbol/m_time");
        box.Add<UiPlayerProfileStaminaDisplay>(stamina => (stamina.m_staminaProgressBar, stamina.m_staminaRemainingRefillTime) = (bar, time));
        return box;
    }

    static void Stat(SceneObject rows, string label, StatType type, string first, string second)
    {
        // The row is made without its real label; the entry gets the key and the row and can set
        // the text itself.
        var row = rows.Stat(" ", "");
        row.Add<UiPlayerProfileStatsEntry>(entry =>
        {
            entry.m_type = type;
            // Any External row is tied to the palace level here. A second external statistic would
            // show the same value unless this choice is extended.
            entry.m_externalStat = type == StatType.External ? ExternalStat.PalaceLevel : ExternalStat.None;
            entry.m_labelLocaKey = label;
            // Names that a type does not use arrive as empty strings from the table, not as null.
            entry.m_statNameA = first;
            entry.m_statNameB = second;
            entry.m_row = row;
        });
    }
}
