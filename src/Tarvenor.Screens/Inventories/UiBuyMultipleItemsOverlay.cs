/*
 * Takes the item id from the selection model when listeners are added, looks up its price in ankhs
 * and limits the slider to what the player can pay for. Each move of the slider passes through
 * UpdateTotalCost, which stores the total and shows it on the buy button. OnBuyButton orders with
 * that stored total, so the price ordered is the price last shown.
 */
using Tarvenor.Model.ResourcePurchases;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.Items;

namespace Tarvenor.Ui.Screens.Inventories;

/// <summary>Lets the player choose how many of a crafting material to buy.</summary>
public sealed class UiBuyMultipleItemsOverlay : UiServerDrivenView
{
    const long MIN_VALUE = 1;

    string m_itemId = "";
    int m_perItemCost, m_totalCost;

    [Inject] public ResourcePurchaseOrders Orders { get; set; }

    [Authored] public UiItemSlot m_item;
    [Authored] public StatPart m_pricePerItem;
    [Authored] public AmountPart m_slider;
    [Authored] public UiButton m_btCancel;
    [Authored] public UiInstantButton m_btBuy;
    [Authored] public Animator[] m_flashAnimators = [];

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        m_slider.Changed += UpdateTotalCost;
        m_btCancel.SetClickCallback(_ => Close());
        m_btBuy.SetSuccessClickCallback(OnBuyButton,
            () => UiTextTools.DescribePurchase(UiTextTools.GetResourceTypeName(Data.ItemsDataProvider.GetResourceType(m_itemId)), m_slider.Value));
    }

    protected override void AddListeners()
    {
        base.AddListeners();
        foreach (var animator in m_flashAnimators) OverlayStack?.AddFlashAnimator(animator);
        m_itemId = SelectionModel.UseMultipleItemsOverlayData.m_itemId;
        // Without an item there is nothing to price, so the controls are left as they are.
        if (m_itemId == "") return;
        m_btBuy.m_button.SetOrder(ResourcePurchaseOrders.KeyOf(m_itemId));
        m_perItemCost = Data.ItemsDataProvider.GetCost(m_itemId, UiResourceType.Ankh, UiItemStoreType.Default);
        m_item.SetResource(Data.ItemsDataProvider.GetResourceType(m_itemId), 0);
        m_pricePerItem.Show(UiTextTools.FormatResourceValue((long)m_perItemCost));
        // With 1000 ankhs and a price of 300 the slider ends at 3, as the division drops the
        // remainder. A price below 1 must not reach the division, so the range then shrinks to a
        // single piece.
        m_slider.SetRange(MIN_VALUE, m_perItemCost < 1 ? MIN_VALUE : (long)Data.CityResourcesDataProvider.GetValue(UiResourceType.Ankh) / m_perItemCost);
        m_slider.SetSilently(MIN_VALUE);
        // Called directly so that the button has the total for this item before the player moves
        // the slider.
        UpdateTotalCost(MIN_VALUE);
    }

    protected override void RemoveListeners()
    {
        foreach (var animator in m_flashAnimators) OverlayStack?.RemoveFlashAnimator(animator);
        base.RemoveListeners();
    }

    void UpdateTotalCost(long count)
    {
        m_totalCost = (int)count * m_perItemCost;
        m_btBuy.SetCost(m_totalCost, 0, includeRequiredResources: false);
    }

    /// <summary>
    /// The callback closes the overlay and is wrapped in WhileOpen, because the order may finish
    /// after the player has left.
    /// </summary>
    bool OnBuyButton(UiButton button) => Orders.Buy(m_itemId, (int)m_slider.Value, m_totalCost, WhileOpen(() => Close()));

    /// <summary>
    /// Returns true so that it can also serve as the result of a click callback.
    /// </summary>
    static bool Close()
    {
        OverlayStack?.Close(OverlayType.BuyMultipleCraftingMaterial, immediate: false);
        return true;
    }
}
