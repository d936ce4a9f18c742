/*
 * Keeps one row per item on sale, rebuilding the rows only when their number changes and otherwise
 * giving the existing ones their new ids.
 */
using Tarvenor.Ui.Widgets.Lists;

namespace Tarvenor.Ui.Screens.Sales;

/// <summary>The items on sale, in the server's order.</summary>
public sealed class UiIngameSalesList : UiList
{
    readonly List<string> m_itemIds = [];

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        Data.IngameSalesDataProvider.GetSortedItemIds(m_itemIds);
        if (m_itemIds.Count != GetEntryCount())
        {
            BeginRefill();
            for (int i = 0; i < m_itemIds.Count; i++) AddEntry(i);
            EndRefill();
        }
        // Needed after a refill too, because AddEntry is given only the index.
        for (int i = 0; i < m_itemIds.Count; i++) ((UiIngameSalesEntry)GetEntry(i)!).Initialize(m_itemIds[i]);
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        UpdateEventType(UiLogicEventType.IngameSales);
    }
}
