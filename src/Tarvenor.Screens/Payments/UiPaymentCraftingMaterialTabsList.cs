/*
 * Offers one tab for each crafting shop and translates between rarities and shop tags for the tabs
 * and the banner. The tabs are created once, on waking, and each time the list is enabled it
 * selects the tab of the open shop.
 */
using Tarvenor.Model.Payments;
using Tarvenor.Ui.Data.Flags;
using Tarvenor.Ui.Widgets.Lists;

namespace Tarvenor.Ui.Screens.Payments;

/// <summary>The tabs of the three shops for crafting materials.</summary>
public sealed class UiPaymentCraftingMaterialTabsList : UiList
{
    /// <summary>
    /// The position here is also the index of the tab, so tabs and selection both follow this
    /// order.
    /// </summary>
    static readonly UiCraftingMaterialTabType[] s_types =
        [UiCraftingMaterialTabType.Common, UiCraftingMaterialTabType.Epic, UiCraftingMaterialTabType.Legendary];

    /// <summary>
    /// A type without a crafting shop gets the default tag.
    /// </summary>
    public static string TagOf(UiCraftingMaterialTabType type) => type switch
    {
        UiCraftingMaterialTabType.Common => TvPaymentModel.SHOP_TAG_COMMON_CRAFTING_MATERIALS,
        UiCraftingMaterialTabType.Epic => TvPaymentModel.SHOP_TAG_EPIC_CRAFTING_MATERIALS,
        UiCraftingMaterialTabType.Legendary => TvPaymentModel.SHOP_TAG_LEGENDARY_CRAFTING_MATERIALS,
        _ => TvPaymentModel.SHOP_TAG_DEFAULT,
    };

    /// <summary>Returns `Invalid` for other shops.</summary>
    public static UiCraftingMaterialTabType TypeOf(string tag) => Array.Find(s_types, type => TagOf(type) == tag);

    /// <summary>True if the open shop has the tabs, and the banner above the offers.</summary>
    public static bool IsOffered(ICohortiaDataProvider cohorts) =>
        cohorts.IsPlayerInCraftingBannerTestGroup() && TvPaymentModel.IsCraftingMaterialShopTag(SelectionModel.UsedShopTag);

    protected override void OnWake()
    {
        base.OnWake();
        BeginRefill();
        foreach (var type in s_types) ((UiPaymentCraftingMaterialListEntry)AddEntry()).Initialize(type);
        EndRefill();
    }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        // The legendary shop gives index 2, and a shop without a tab gives -1. The tab is notified
        // but requests nothing, because its tag is already the one in use.
        SetSelectedEntry(Array.IndexOf(s_types, TypeOf(SelectionModel.UsedShopTag)), notify: true);
    }
}
