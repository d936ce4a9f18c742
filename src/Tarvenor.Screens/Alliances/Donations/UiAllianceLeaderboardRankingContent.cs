/*
 * Shows past winners page by page, one per place, and asks the server for pages that are not
 * loaded yet. m_currentListOffset is the index of the winner in the first place; arrows and swipes
 * move it through Turn, and opening the view resets it. UpdateContent draws from the provider's
 * history, and the alliance data that arrives later triggers it again. A click on a chest scrolls
 * the reward list to that rank.
 */
using Tarvenor.Model.Alliances;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Hud.Swipes;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.Scrolling;

namespace Tarvenor.Ui.Screens.Alliances.Donations;

/// <summary>The podium with the winners of past weeks. There are arrows if it has not enough places for all.</summary>
public sealed class UiAllianceLeaderboardRankingContent : UiServerDrivenView
{
    /// <summary>
    /// Limits the ranks drawn on the podium and is also sent with the request for the history.
    /// </summary>
    const int MAX_RANK_TO_SHOW = 3;
    const bool USE_HISTORY = true;

    /// <summary>
    /// At least one place must be set, because PodiumPages divides by their number.
    /// </summary>
    [Authored] public UiAllianceLeaderboardRankContainer[] m_places = [];
    [Authored] public UiButton m_leftButton, m_rightButton;
    [Authored] public SceneObject m_noWinnersMarker;
    [Authored] public UiAllianceLeaderboardRewardList m_rewardList;
    [Authored] public UiScrollToListObject m_scrollToReward;

    int m_currentListOffset;

    [Inject] public IAlliancesService AlliancesService { get; set; }
    [Inject] public TouchSwipeSignal TouchSwipeSignal { get; set; }

    int PageLength => m_places.Length;
    static int Count => Data.AllianceDataProvider.GetLeaderBoardEntryCount(USE_HISTORY);

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        int count = Count;
        m_leftButton.SceneObject.SetActive(PageLength < count);
        m_rightButton.SceneObject.SetActive(PageLength < count);
        m_noWinnersMarker.SetActive(count == 0);
        // The history may have become shorter since the last draw. With 7 winners and 3 places the
        // last page starts at 6, so an offset of 9 goes back to 6; without winners it becomes 0.
        m_currentListOffset = Math.Clamp(m_currentListOffset, 0, PodiumPages.Last(count, PageLength));
        for (int place = 0; place < PageLength; place++) ShowPlace(m_places[place], m_currentListOffset + place, count);
        if (updateType.HasFlag(UiLogicEventType.AllianceData)) RequestNewDataIfNecessary();
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        UpdateEventType(UiLogicEventType.AllianceData);
        m_leftButton.SetClickCallback(_ => Turn(-1));
        m_rightButton.SetClickCallback(_ => Turn(1));
        foreach (var place in m_places) place.ChestClicked += ShowReward;
    }

    protected override void AddListeners()
    {
        base.AddListeners();
        TouchSwipeSignal.AddListener(OnSwipe);
        // Has to come before the request, which asks for the page at this offset.
        m_currentListOffset = 0;
        RequestNewDataIfNecessary();
    }

    protected override void RemoveListeners()
    {
        TouchSwipeSignal.RemoveListener(OnSwipe);
        base.RemoveListeners();
    }

    /// <summary>Places behind the last winner show the chests of the ranks that nobody has reached.</summary>
    static void ShowPlace(UiAllianceLeaderboardRankContainer place, int index, int count)
    {
        var provider = Data.AllianceDataProvider;
        if (index < count)
        {
            provider.GetLeaderBoardData(USE_HISTORY, index, out var player, out _, out int rank);
            place.SetData(player, Math.Clamp(rank, 1, MAX_RANK_TO_SHOW));
            return;
        }
        int last = 0;
        if (count > 0) provider.GetLeaderBoardData(USE_HISTORY, count - 1, out _, out _, out last);
        // Continues counting from the last winner's rank. With 2 winners, the last of rank 2,
        // index 2 gives 2 + 2 - 2 + 1 = 3. Without winners last is 0, so the places show ranks 1,
        // 2 and 3.
        place.SetNoRank(Math.Clamp(last + index - count + 1, 1, MAX_RANK_TO_SHOW));
    }

    void RequestNewDataIfNecessary()
    {
        // An empty history is requested each time, as there is no entry to check. Otherwise the
        // first winner of the page stands for the whole page.
        if (!Data.PlayerDataProvider.InAlliance() || Count > 0 && Data.AllianceDataProvider.IsLeaderBoardEntryLoaded(USE_HISTORY, m_currentListOffset)) return;
        AlliancesService.GetDpDonationLeaderBoardHistory(MAX_RANK_TO_SHOW, m_currentListOffset, PageLength);
    }

    bool Turn(int by)
    {
        // Wraps at both ends. With 7 winners and 3 places, turning right from 6 gives 9 and thus
        // 0, and turning left from 0 gives -3 and thus 6.
        m_currentListOffset = PodiumPages.Turn(m_currentListOffset, by, Count, PageLength);
        RequestNewDataIfNecessary();
        NotifyDirty();
        return true;
    }

    void OnSwipe(SwipeDirection direction)
    {
        // The arrows are visible only if there is more than one page, so their state also decides
        // whether a swipe counts. Swiping right pulls in the previous page.
        if (m_leftButton.SceneObject.ActiveSelf && direction is SwipeDirection.Left or SwipeDirection.Right) Turn(direction == SwipeDirection.Right ? -1 : 1);
    }

    void ShowReward(int rank)
    {
        // The reward list starts with rank 1 at index 0. If it has no row for the rank, nothing
        // scrolls.
        if (m_rewardList.GetEntry(rank - 1)?.SceneObject.Rect is { } row) m_scrollToReward.ScrollTo(row);
    }
}
