/*
 * Builds two full panels in one screen, the rankings and the rewards, and hands both to
 * UiAllianceLeaderboard as its tabs. The rankings are laid out here, while DonationRewards fills
 * the other panel. The rewards start inactive, so the rankings are what shows first. Components
 * are added after the parts they refer to, since their fields take the finished parts.
 */
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Formatters;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Screens.Leaderboards;
using Tarvenor.Ui.Widgets.Lists;
using Tarvenor.Ui.Widgets.Scrolling;

namespace Tarvenor.Ui.Screens.Alliances.Donations;

/// <summary>Builds the leaderboard of the alliance's donors.</summary>
[SceneBuilder("Dialog.AllianceLeaderboard")]
sealed class AllianceLeaderboardScene : FullScreenScene
{
    const float TIME = 160;

    protected override void Fill(SceneObject screen, UiDialog dialog)
    {
        screen.Veil(bottom: Theme.BottomBar);
        SceneObject rankings = screen.Box("Rankings"), rewards = screen.Box("Rewards");
        Rankings(rankings.FullPanel(landmark: Landmark.Citadel).Column(name: "Rankings").Flexible());
        rewards.FullPanel(landmark: Landmark.Citadel).DonationRewards();
        rewards.SetActive(false);
        screen.Add<UiAllianceLeaderboard>(view =>
        {
            view.m_dialog = dialog;
            view.m_tabRankings = rankings;
            view.m_tabRewards = rewards;
        });
    }

    static void Rankings(SceneObject column)
    {
        var head = column.Line(name: "Head").Sized(height: Theme.Button);
        head.Text(UiTextTools.Localize("base.allianceleaderboard.about_ranking"), Theme.Quiet).SceneObject.Flexible();
        head.Text(UiTextTools.Localize("base.allianceleaderboard.new_week_in"), Theme.Small, Align.MiddleRight);
        var time = head.Text("", Theme.Value, Align.MiddleRight, "Time");
        // A fixed width keeps the head from shifting as the digits change.
        time.SceneObject.Sized(width: TIME);
        // The player's own row is created outside the pooled list, so it stays in place while the
        // list scrolls.
        var own = column.RankedRow();
        column.Section(UiTextTools.Localize("base.allianceleaderboard.this_week"));
        var list = column.PooledList<UiAllianceLeaderboardList>(Row);
        column.Add<UiAllianceLeaderboardTabRankings>(tab =>
        {
            tab.m_weeklyResetTimer = time.Add<UiTimeFormatter>(formatter => formatter.m_valueA = time);
            tab.m_ownEntry = own;
            // Inactive parents are searched too, so the scroll view is found even if the screen is
            // not active while it is being built.
            tab.m_scrollToListIndex = list.Add<UiScrollToListIndex>(scroll =>
                (scroll.m_list, scroll.m_scrollRect) = (list, list.GetInParents<ScrollView>(inactive: true)!));
        });
    }

    /// <summary>
    /// Builds one entry for the pooled list: a ranked row with a hint as its last child. The entry
    /// gets content and hint as separate objects, so each can be switched by itself.
    /// </summary>
    static UiAllianceLeaderboardEntry Row(SceneObject rows)
    {
        var ranked = rows.RankedRow();
        var hint = ranked.SceneObject.Text("", Theme.Quiet, Align.MiddleCenter, "Hint");
        hint.SceneObject.Flexible();
        return ranked.Add<UiAllianceLeaderboardEntry>(entry =>
        {
            entry.m_genericLeaderboardEntry = ranked;
            // The content is found as the parent of the rank text. If RankedRow nested that text
            // more deeply, this would pick the wrong object.
            entry.m_content = ranked.m_rankText.Transform.Parent!.SceneObject;
            entry.m_hint = hint;
        });
    }
}
