using Tarvenor.Frame.ServerTime;
using Tarvenor.Model.AllianceItems;
using Tarvenor.Ui.Widgets.Lists;

namespace Tarvenor.Ui.Screens.Alliances.Shops;

/// <summary>The history of purchases and deliveries. All rows exist at once, and their contents are loaded as the player scrolls.</summary>
public sealed class UiAllianceShopHistoryList : UiPooledList
{
    public const int PAGE_SIZE = 20;
    /// <summary>The next page is loaded when fewer loaded entries than this are left below the view.</summary>
    const int ENTRY_BUFFER_SIZE = 5;
    const int MIN_SECONDS_BETWEEN_REQUESTS = 1;

    long m_lastRequestTime;

    [Inject] public AllianceShopOrders Orders { get; set; }
    [Inject] public ServerTimeModel ServerTime { get; set; }

    public override void UpdateContent(UiLogicEventType updateType)
    {
        int total = Data.AllianceItemsDataProvider.TotalHistoryCount;
        if (GetEntryCount() != total)
        {
            BeginRefill();
            for (int i = 0; i < total; i++) AddEntry(new UiIndexedListEntryData(i));
            EndRefill();
        }
        base.UpdateContent(updateType);
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        UpdateEventType(UiLogicEventType.AllianceShopHistory);
    }

    protected override void OnDisabled()
    {
        base.OnDisabled();
        Data.AllianceItemsDataProvider.ClearHistory();
        Clear();
    }

    protected override void OnLateFrame()
    {
        base.OnLateFrame();
        var history = Data.AllianceItemsDataProvider;
        int shown = EntryOffset + NumVisibleObjectsRequired, loaded = history.CachedHistoryCount;
        if (loaded >= history.TotalHistoryCount || loaded - ENTRY_BUFFER_SIZE >= shown) return;
        if (ServerTime.CurrentTime - MIN_SECONDS_BETWEEN_REQUESTS < m_lastRequestTime) return;
        m_lastRequestTime = ServerTime.CurrentTime;
        Orders.LoadHistory(history.LastHistoryIndexFetched + 1, PAGE_SIZE);
    }
}
