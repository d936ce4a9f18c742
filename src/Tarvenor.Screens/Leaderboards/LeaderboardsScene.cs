/*
 * Assembles the full-screen leaderboards: tabs for category and context, column titles, a pooled
 * list of rows, and a foot for the player's own place. `Fill` calls the helpers from top to bottom
 * and stores their results in `UiLeaderboardsDialog`, to which the tabs refer back. The list comes
 * with a failure hint and a retry button in the same room. Sizes shared with the rows come from
 * `LeaderboardParts`.
 */
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.Lists;
using Tarvenor.Ui.Widgets.Scrolling;
using static Tarvenor.Ui.Screens.Leaderboards.LeaderboardParts;

namespace Tarvenor.Ui.Screens.Leaderboards;

/// <summary>Builds the leaderboards of the world.</summary>
[SceneBuilder("Dialog.Leaderboards")]
sealed class LeaderboardsScene : FullScreenScene
{
    /// <summary>
    /// The width of the context tabs; the category tabs are flexible and take the rest of the line.
    /// </summary>
    const float CONTEXTS = 480;

    protected override void Fill(SceneObject screen, UiDialog dialog)
    {
        dialog.m_topBarTitle = "base.title.Leaderboards";
        dialog.m_hideBottomBar = true;
        screen.Veil();
        var column = screen.FullPanel(tabs: false).Column(name: "Leaderboard").Flexible();
        var view = screen.Add<UiLeaderboardsDialog>();
        view.m_dialog = dialog;
        Tabs(column.Line(name: "Tabs").Sized(height: Theme.Button), view);
        // The line is created before the list to stand above it, but filled afterwards, because
        // `Titles` needs the finished list.
        var titles = column.Line(padding: new(Theme.Tight, Theme.Gap, 0, 0), name: "Titles").Sized(height: Theme.Sign);
        view.m_list = List(column);
        Titles(titles, view.m_list);
        // The foot is as high as one row, and so are the own row and the alliance button in it.
        // The button therefore starts hidden.
        var foot = column.Column(0, name: "Own place").Sized(height: Theme.Row72);
        view.m_bottomBarWrapper = foot.Row(Theme.Row72, "Own").SceneObject;
        view.m_ownNameScoreEntry = OwnPlace(view.m_bottomBarWrapper);
        view.m_findAllianceButton = foot.Button(ButtonKind.LightBlue, UiTextTools.Localize("base.leaderboards.find_alliance"), height: Theme.Row72)
            .Add<UiButton>();
        view.m_findAllianceButton.SceneObject.SetActive(false);
        // The same gold that `UiGenericLeaderboardEntry` gives to the player's own name in the
        // list.
        view.m_ownPlayerEntryFontColor = Theme.Gold400;
        view.m_ownAllianceEntryFontColor = Theme.Of(Relation.Ally);
    }

    /// <summary>
    /// Builds one tab per line as the entry of its list. Each entry gets the dialog before its list
    /// is added.
    /// </summary>
    static void Tabs(SceneObject line, UiLeaderboardsDialog view)
    {
        var categories = line.TabLine().Flexible();
        var category = categories.EntryTab<UiLeaderboardsCategoryEntry>();
        category.m_dialog = view;
        view.m_categoryList = categories.Add<UiLeaderboardsCategoryList>(list => list.m_entry = category);
        var contexts = line.TabLine().Sized(width: CONTEXTS);
        var context = contexts.EntryTab<UiLeaderboardContextEntry>();
        context.m_dialog = view;
        view.m_context = contexts.Add<UiLeaderboardContextList>(list =>
        {
            list.m_entry = context;
            // The contexts are fixed here, in the order in which they are listed.
            list.m_contextTypes = [UiLeaderboardContext.Players, UiLeaderboardContext.Alliance];
        });
    }

    /// <summary>
    /// Puts the rows and the failure hint into one room, so that the hint can stand in the place of
    /// the list.
    /// </summary>
    static UiLeaderboardsList List(SceneObject column)
    {
        var room = column.Box("Rows").Flexible(height: 1);
        var rows = room.Column(name: "List");
        var failure = room.Empty("symbol/refresh", UiTextTools.Localize("base.leaderboards.not_loaded"), UiTextTools.Localize("base.payment.button_retry"));
        failure.SetActive(false);
        var list = rows.PooledList<UiLeaderboardsList>(Row);
        // Searched upwards from the list, so `PooledList` must have put it into a scroll view.
        // Inactive objects are included, because the screen may not be shown yet.
        var scroll = list.GetInParents<ScrollView>(inactive: true)!;
        list.m_listCanvas = scroll.Add<CanvasGroup>();
        // Enabling does not reset the scroll position; the list gets the resetter to use it when
        // needed.
        list.m_scrollerResetter = scroll.Add<UiResetScrollbar>(reset => (reset.m_target, reset.m_resetOnEnable) = (scroll, false));
        list.m_failureHint = failure;
        // The hint has been deactivated above, so its button is only found if inactive objects are
        // included.
        list.m_retryButton = failure.GetInChildren<Button>(inactive: true)!.Add<UiButton>();
        return list;
    }

    /// <summary>
    /// Both components sit on the same row: the ranked entry displays the data, and the list entry
    /// refers to it.
    /// </summary>
    static UiLeaderboardsListEntry Row(SceneObject rows)
    {
        var ranked = rows.RankedRow();
        return ranked.Add<UiLeaderboardsListEntry>(entry => entry.m_nameScoreEntry = ranked);
    }

    static void Titles(SceneObject line, UiLeaderboardsList list)
    {
        line.Text(UiTextTools.Localize("base.leaderboards.rank"), Theme.Label);
        line.Space();
        // Must be created before the settings below, which reuse its sprite as the title for
        // power.
        var picture = line.Icon("symbol/power", Theme.Sign);
        var text = line.Text("", Theme.Label, Align.MiddleRight, "Value");
        line.Add<UiLeaderboardsListTitles>(titles =>
        {
            titles.m_list = list;
            titles.m_valueTitle = text;
            titles.m_imageTitle = picture;
            // Keys and values belong together by position, so a new type needs an entry at the
            // same place in both lists. Power has a picture and no text; the other two have a text
            // and no picture.
            titles.m_leaderboardSettings = new()
            {
                m_keyList = [UiLeaderboardType.ByPower, UiLeaderboardType.ByKilledTroops, UiLeaderboardType.ByKilledMonsters],
                m_valList =
                [
                    new(picture.Sprite, ""), new(null, "base.leaderboards.value_ByKilledTroops"), new(null, "base.leaderboards.value_ByKilledMonsters"),
                ],
            };
        });
    }

    /// <summary>The player's own rank. Its columns are aligned with those of the list.</summary>
    static UiLeaderboardEntryNameScore OwnPlace(SceneObject row)
    {
        var content = row.Line(name: "Content").Flexible();
        // Starts hidden, so that no empty place is shown before the player's rank is known.
        content.SetActive(false);
        var rank = content.Text("", Theme.Subtitle, Align.MiddleCenter, "Rank");
        rank.SceneObject.Sized(width: RANK);
        // As wide as the mark box of `RankedRow`, so that the name starts in the same column.
        content.Sign(Sign.Player, Theme.Gold400, MARK);
        var name = content.PlayerName();
        content.Space();
        var score = content.Text("", Theme.Value, Align.MiddleRight, "Score");
        score.SceneObject.Sized(width: SCORE);
        return content.Add<UiLeaderboardEntryNameScore>(entry =>
        {
            entry.m_rank = rank;
            entry.m_playerName = name;
            entry.m_score = score;
        });
    }
}
