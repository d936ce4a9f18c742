/*
 * Refills a pooled list with one entry per loaded gift and switches between the empty note and the
 * button row. An entry carries just its index, which ScrollList also uses as the index in the
 * model's gift list. Gifts load in parts: once the visible range passes the loaded ones, a signal
 * asks for more, and the data event registered in OnFirstFrame leads to the next UpdateContent.
 */
using Tarvenor.Model.Alliances;
using Tarvenor.Ui.Hud.SmallWidgets;
using Tarvenor.Ui.Widgets.Lists;
using Tarvenor.Ui.Widgets.Scrolling;
using static Tarvenor.Proto.Response.AllianceGiftStatus;

namespace Tarvenor.Ui.Screens.Alliances.Gifts;

/// <summary>The gifts that the player has received through other members, sorted by expiry, the expired ones last.
/// Claimed ones stay until the page is closed.</summary>
public sealed class UiAllianceGiftsList : UiPooledList
{
    /// <summary>
    /// A vertical position of 1 is the top of the list and 0 its end.
    /// </summary>
    static readonly Vector2 s_scrollToTopPosition = new(0, 1);

    [Authored] public UiClearAllButton m_clearAllBtn;
    [Authored] public SceneObject m_emptyInfo, m_buttonContainer;
    [Authored] public ScrollView m_scrollRect;
    [Authored] public UiListScroller m_scroller;

    [Inject] public AllianceGiftsDataModel AllianceGiftsDataModel { get; set; }
    [Inject] public RequestAlliancesGiftsListSignal RequestAllianceGiftsListSignal { get; set; }

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        var provider = Data.AllianceDataProvider;
        int total = provider.GetTotalGiftsCount(), loaded = provider.GetCurrentlyLoadedGiftsCount();
        // Needs at least one gift that can't be claimed: 5 claimable of 5 hide the button, 4 of 5
        // show it, and an empty list hides it too.
        m_clearAllBtn.SceneObject.SetActive(provider.GetClaimableGiftCount() < total);
        // Nothing loaded is not enough, because with a total above 0 the first gifts are still to
        // come.
        bool isEmpty = loaded == 0 && total == 0;
        m_emptyInfo.SetActive(isEmpty);
        m_buttonContainer.SetActive(!isEmpty);
        BeginRefill();
        for (int i = 0; i < loaded; i++) AddEntry(new UiIndexedListEntryData(i));
        EndRefill();
        // Below 0 the view is past the end, for example after a refill with fewer rows, so it goes
        // back to the end.
        if (m_scrollRect.VerticalPosition < 0) m_scrollRect.NormalizedPosition = Vector2.Zero;
    }

    /// <summary>Shows the next gift that can be claimed, but keeps the claimed one in view.</summary>
    public void ScrollList(int claimedIndex)
    {
        var gifts = AllianceGiftsDataModel.GetGifts();
        // The search starts behind the claimed gift. For the last one the start is capped at
        // Count, where nothing is found and the result is -1.
        int next = gifts.FindIndex(Math.Min(claimedIndex + 1, gifts.Count), gift => gift.status == AllianceGiftStatus_OPEN);
        // Claimed index 2 and the next open gift at 5 give 3 rows. With no open gift among 8, it
        // is 8 - 2 = 6, down to the end.
        int rows = (next < 0 ? gifts.Count : next) - claimedIndex;
        m_scroller.ScrollEntriesAnimated(rows, UiListScroller.Direction.Down, keepEntryVisible: true, claimedIndex);
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        UpdateEventType(UiLogicEventType.AllianceGiftsData);
    }

    protected override void AddListeners()
    {
        base.AddListeners();
        m_clearAllBtn.SetClickCallback(() => m_scrollRect.NormalizedPosition = s_scrollToTopPosition);
    }

    protected override void RemoveListeners()
    {
        base.RemoveListeners();
        AllianceGiftsDataModel.CleanUpGifts(onlyClaimed: true);
        m_clearAllBtn.SetClickCallback(null);
    }

    protected override void OnVisibleRangeChanged(int offset, int count)
    {
        base.OnVisibleRangeChanged(offset, count);
        int loaded = Data.AllianceDataProvider.GetCurrentlyLoadedGiftsCount();
        // Asks for the end of the range, not for the missing number: offset 10 and count 8 with 15
        // loaded dispatch 18. Once all gifts are loaded, a range beyond them asks for nothing.
        if (loaded < offset + count && loaded != Data.AllianceDataProvider.GetTotalGiftsCount()) RequestAllianceGiftsListSignal.Dispatch(offset + count);
    }
}
