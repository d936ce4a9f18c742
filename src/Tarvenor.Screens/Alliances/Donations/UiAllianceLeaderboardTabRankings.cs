/*
 * Shows the player's own row and the time left in the week. UiAllianceDonorView requests the own
 * rank and subscribes to alliance data and to a tick each second; the tick moves the timer, and
 * other updates also redraw the row. Drawing the row stores its index, which a click then uses to
 * scroll the list.
 */
using Tarvenor.Ui.Framework.Formatters;
using Tarvenor.Ui.Screens.Leaderboards;
using Tarvenor.Ui.Widgets.Scrolling;

namespace Tarvenor.Ui.Screens.Alliances.Donations;

/// <summary>This week's donors. The player's own row stays above the list, and a click on it shows its place there.</summary>
public sealed class UiAllianceLeaderboardTabRankings : UiAllianceDonorView
{
    /// <summary>Rows that are shown above the player's own one.</summary>
    const int SCROLL_TO_OWN_OFFSET = 2;

    [Authored] public UiTimeFormatter m_weeklyResetTimer;
    [Authored] public UiGenericLeaderboardEntry m_ownEntry;
    [Authored] public UiScrollToListIndex m_scrollToListIndex;

    /// <summary>
    /// Negative as long as the player has no place to scroll to.
    /// </summary>
    int m_ownRankIndex = -1;

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        // Skips the row if the tick is all that happened. A tick combined with other flags is not
        // equal to it and still redraws.
        if (updateType != UiLogicEventType.OneSecondUpdate) ShowOwnRank();
        m_weeklyResetTimer.RemainingSeconds = Data.AllianceDataProvider.GetLeaderBoardRemainingTime();
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        m_ownEntry.CustomButtonClickHandler = _ => GoToOwnRank();
    }

    void ShowOwnRank()
    {
        Data.AllianceDataProvider.GetOwnLeaderBoardData(out long score, out int rank, out m_ownRankIndex);
        // The same rule as in the list: below the minimum score the row shows no rank.
        if (score < Data.StartupDataModel.AllianceLeaderBoardMinScore) rank = UiGenericLeaderboardEntry.NO_RANK;
        m_ownEntry.SetData(Data.PlayerDataProvider.GetId(), "", Data.PlayerDataProvider.GetName(), rank, score, isAllianceEntry: false);
    }

    bool GoToOwnRank()
    {
        if (m_ownRankIndex < 0) return false;
        m_scrollToListIndex.ScrollRect.Stop();
        // An own index of 10 scrolls to 8, which leaves two rows above the player's.
        m_scrollToListIndex.ScrollToAnimated(m_ownRankIndex - SCROLL_TO_OWN_OFFSET);
        return true;
    }
}
