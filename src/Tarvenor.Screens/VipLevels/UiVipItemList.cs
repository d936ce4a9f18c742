using Tarvenor.Ui.Screens.Inventories;
using Tarvenor.Ui.Widgets.Lists;

namespace Tarvenor.Ui.Screens.VipLevels;

/// <summary>The items that the player has or can buy to raise his VIP level, or to activate its bonuses.</summary>
public sealed class UiVipItemList : UiList, IItemList
{
    readonly List<string> m_itemData = new(5);

    /// <summary>True for items that bring points, false for those that bring time.</summary>
    [Authored] public bool m_useForPointItems;
    [Authored] public ScrollView m_scrollRect;

    public string GetItemId(int index) => m_itemData.ElementAtOrDefault(index) ?? "";
    public void RebuildList() => NotifyDirty();

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        var items = Data.ItemsDataProvider;
        var effect = m_useForPointItems ? UiItemEffectType.AddVipPoints : UiItemEffectType.ActivateVipMode;
        m_itemData.Clear();
        bool isUseless = m_useForPointItems && Data.VipDataProvider.IsAtMaxVipLevel();
        if (!isUseless) m_itemData.AddRange(items.GetAllItems(UiItemCategory.Vip).Select(item => item.itemId)
            .Where(item => items.IsOfEffect(item, effect) && (items.GetAvailableAmount(item) != 0 || items.IsBuyable(item))));
        if (m_itemData.Count != GetEntryCount())
        {
            BeginRefill();
            foreach (string _ in m_itemData) AddEntry();
            EndRefill();
        }
        for (int i = GetEntryCount() - 1; i >= 0; i--) GetEntry(i)!.NotifyDirty();
        if (updateType.HasFlag(UiLogicEventType.WasDirty)) EnsureThatEntryIsFullyVisible(m_scrollRect, 0);
    }

    /// <summary>A click on the selected row uses its item, which nobody expects of the first click.</summary>
    protected override void OnDisabled()
    {
        DeselectAllEntries();
        base.OnDisabled();
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        UpdateEventType(UiLogicEventType.ItemData | UiLogicEventType.PlayerData);
    }
}
