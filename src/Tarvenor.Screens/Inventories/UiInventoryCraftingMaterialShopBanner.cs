/*
 * Links three rarity buttons to the shop. Each click runs through `OpenShop`, which turns the
 * button's rarity into a tag and dispatches it with the open-shop signal. On the first frame the
 * cohort provider decides whether the epic and legendary buttons are visible; the common one is
 * left as it is.
 */
using Tarvenor.Ui.Data.Flags;
using Tarvenor.Ui.Framework.Signals;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Widgets.Buttons;

namespace Tarvenor.Ui.Screens.Inventories;

/// <summary>Links to the shop's offers of crafting materials. One test group sees only the common materials.</summary>
public sealed class UiInventoryCraftingMaterialShopBanner : UiView
{
    [Inject] public UiOpenShopSignal OpenShopSignal { get; set; }
    [Inject] public ICohortiaDataProvider CohortiaDataProvider { get; set; }

    [Authored] public UiButton m_buyCommonButton, m_buyEpicButton, m_buyLegendaryButton;

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        m_buyCommonButton.SetClickCallback(_ => OpenShop(UiRarity.Common));
        m_buyEpicButton.SetClickCallback(_ => OpenShop(UiRarity.Epic));
        m_buyLegendaryButton.SetClickCallback(_ => OpenShop(UiRarity.Legendary));
        bool showsAll = !CohortiaDataProvider.IsPlayerInCraftingBannerTestGroup();
        m_buyEpicButton.SceneObject.SetActive(showsAll);
        m_buyLegendaryButton.SceneObject.SetActive(showsAll);
    }

    bool OpenShop(UiRarity rarity)
    {
        // The tag comes from the multibuy button's class, so a change to `TagFor` also changes
        // what these buttons ask the shop for.
        OpenShopSignal.Dispatch(PaymentOfferType.None, UiInventoryCraftingMaterialMultibuyButton.TagFor(rarity));
        return true;
    }
}
