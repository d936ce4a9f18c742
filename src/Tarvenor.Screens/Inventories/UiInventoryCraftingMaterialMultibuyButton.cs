/*
 * Works in two modes, chosen by the inventory context: for a required crafting material it sells
 * the whole missing amount, otherwise it leads to the overlay for choosing one. SetItemId stores
 * the item, its resource type and the price of one, while NeededAmount and Cost are calculated
 * from current stock on each read. OnClick checks the player's ankhs and then opens the overlay,
 * buys, or asks for confirmation. BuyResources compares item and cost once more before it orders,
 * because both can change while the question is open.
 */
using Tarvenor.Model.ResourcePurchases;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.Prices;
using Tarvenor.Vocabulary.Converters;

namespace Tarvenor.Ui.Screens.Inventories;

/// <summary>Buys the missing amount of a crafting material, or opens the window in which the player chooses an amount.</summary>
public sealed class UiInventoryCraftingMaterialMultibuyButton : UiServerDrivenView
{
    string m_itemId = "";
    UiResourceType m_resourceType = UiResourceType.Invalid;
    int m_costPerItem;

    [Inject] public ResourcePurchaseOrders Orders { get; set; }

    [Authored] public UiButton m_goToButton;
    [Authored] public ButtonPart m_look;
    /// <summary>The missing amount and the price of one. Shown while the button buys all that is missing.</summary>
    [Authored] public SceneObject m_details;
    [Authored] public Text m_detailCountText, m_detailPerItemPrice;

    static bool SellsWhatIsMissing => Data.StateModel.InventoryContext == UiInventoryContext.CraftingMaterialRequired;
    /// <summary>
    /// A requirement of 500 with 320 in stock gives 180. With 600 in stock the result is 0 and not
    /// -100, and a resource without a requirement also gives 0.
    /// </summary>
    int NeededAmount =>
        Math.Max(0,
            Data.StateModel.InventoryRequiredResources.GetValueOrDefault(m_resourceType) - (int)Data.CityResourcesDataProvider.GetValue(m_resourceType));
    /// <summary>
    /// If 180 are missing at 2 ankhs each, this is 360 in the mode that sells what is missing, and
    /// 2 in the other.
    /// </summary>
    int Cost => SellsWhatIsMissing ? NeededAmount * m_costPerItem : m_costPerItem;

    public void SetItemId(string itemId)
    {
        // Repeated calls for the same item end here, so its price is not looked up again.
        if (itemId == m_itemId) return;
        (m_itemId, m_resourceType) = (itemId, Data.ItemsDataProvider.GetResourceType(itemId));
        // Only crafting materials go on to receive an order key and a price.
        if (!UiEnumHelper.IsCraftingMaterial(m_resourceType)) return;
        m_goToButton.SetOrder(ResourcePurchaseOrders.KeyOf(itemId));
        m_costPerItem = Data.ItemsDataProvider.GetCost(itemId, UiResourceType.Ankh, UiItemStoreType.Default);
        // Updated without delay, so that a reused row does not show the price of its previous
        // item.
        NotifyDirty(delayedUpdate: false);
    }

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        UiPriceTag.Show(m_look, UiResourceType.Ankh, Cost);
        m_details.SetActive(SellsWhatIsMissing);
        m_detailCountText.Value = UiTextTools.Fill("base.label.x_missing", UiTextTools.FormatTotalResourceAmount(NeededAmount));
        m_detailPerItemPrice.Value = UiTextTools.Fill("base.label.price_for_one", UiTextTools.FormatResourceValue((long)m_costPerItem));
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        m_goToButton.SetClickCallback(OnClick);
        // Both the requirement and the stock enter into the missing amount, so a change in either
        // must update the price.
        UpdateEventType(UiLogicEventType.RequiredResourceChanged | UiLogicEventType.CityResources);
    }

    /// <summary>The pooled row may show another kind of item next.</summary>
    protected override void RemoveListeners()
    {
        m_details.SetActive(false);
        base.RemoveListeners();
    }

    /// <summary>
    /// Buys without asking only if the cost is below the confirmation threshold and the button's
    /// HasTakenAPlace is false; otherwise the player has to confirm.
    /// </summary>
    bool OnClick(UiButton button)
    {
        // Item and cost are held as they were at the click, since the confirmation may be answered
        // after the row has changed.
        string item = m_itemId;
        int cost = Cost;
        string purchase = UiTextTools.DescribePurchase(UiTextTools.GetResourceTypeName(m_resourceType), SellsWhatIsMissing ? NeededAmount : 1);
        // Checked before the modes part, so the overlay does not open for a player who cannot pay
        // for even one piece.
        if ((long)Data.CityResourcesDataProvider.GetValue(UiResourceType.Ankh) < cost) MessageBox?.ShowNotEnoughAnkhs(cost, purchase, GetShopTagFromItem());
        else if (!SellsWhatIsMissing)
        {
            SelectionModel.UseMultipleItemsOverlayData.Set(m_itemId, null, null);
            OverlayStack?.Push(OverlayType.BuyMultipleCraftingMaterial, null);
        }
        else if (cost < Data.StartupDataModel.GetAnkhsConfirmationThreshold() && !button.HasTakenAPlace) BuyResources(item, cost);
        else MessageBox?.ShowSpendAnkhsConfirmation(cost, purchase, _ => BuyResources(item, cost));
        return true;
    }

    /// <summary>Does nothing if the price has changed since the player saw it, or if the row has come to show another material.</summary>
    bool BuyResources(string item, int cost) => (item, cost) == (m_itemId, Cost) && NeededAmount > 0 && Orders.Buy(item, NeededAmount, cost);

    /// <summary>
    /// Passed along with the message about missing ankhs; a rarity without a tag of its own gives
    /// an empty one.
    /// </summary>
    string GetShopTagFromItem() => TagFor(Data.StartupDataModel.GetResourceRarity(m_resourceType));

    /// <summary>The shop's offers of crafting materials.</summary>
    public static string TagFor(UiRarity rarity) => rarity switch
    {
        UiRarity.Common => "CM_COMMON",
        UiRarity.Epic => "CM_EPIC",
        UiRarity.Legendary => "CM_LEGENDARY",
        _ => "",
    };
}
