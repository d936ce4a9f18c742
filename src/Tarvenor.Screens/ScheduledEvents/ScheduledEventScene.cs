/*
 * Lays out the full-screen page and hands its controls to UiScheduledEvent, which decides what is
 * visible. The head with name and total rank stays above a box in which the four tabs are built.
 */
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Kit;

namespace Tarvenor.Ui.Screens.ScheduledEvents;

/// <summary>Builds the screen of the scheduled event: its name and the player's total rank, and below them one of four tabs.</summary>
[SceneBuilder("Dialog.ScheduledEvent")]
sealed class ScheduledEventScene : FullScreenScene
{
    protected override void Fill(SceneObject screen, UiDialog dialog)
    {
        screen.Veil(bottom: Theme.BottomBar);
        var content = screen.FullPanel().Column(name: "Content").Flexible();
        var head = content.Line(name: "Head").Sized(height: Theme.Row72);
        var name = head.Text("", Theme.Title, name: "Name");
        name.SceneObject.Flexible();
        var rank = head.RankBadge();
        var tabs = content.Box("Tabs").Flexible(1, 1);
        screen.Add<UiScheduledEvent>(view =>
        {
            view.m_dialog = dialog;
            view.m_eventName = name;
            view.m_totalRankElement = rank;
            view.m_tabEvent = Tab(tabs, "Event", EventTab.Fill);
            view.m_tabRewards = Tab(tabs, "Rewards", RankingTabs.FillRewards);
            view.m_tabLeaderBoard = Tab(tabs, "Leaderboard", RankingTabs.FillLeaderboard);
            view.m_tabHistory = Tab(tabs, "History", RankingTabs.FillHistory);
        });
    }

    /// <summary>
    /// Each tab is switched off before it is filled and is returned that way.
    /// UiScheduledEvent.OpenTab later activates the chosen one, so a new tab added here must also
    /// be handled there or it stays hidden.
    /// </summary>
    static SceneObject Tab(SceneObject tabs, string name, Action<SceneObject> fill)
    {
        var tab = tabs.Column(name: name);
        tab.SetActive(false);
        fill(tab);
        return tab;
    }
}
