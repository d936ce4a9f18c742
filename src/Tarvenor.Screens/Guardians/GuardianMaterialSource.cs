using Tarvenor.Services.Assets;
using Tarvenor.Ui.Data;
using Tarvenor.Ui.Framework.Selections;
using Tarvenor.Ui.Framework.Signals;

namespace Tarvenor.Ui.Screens.Guardians;

/// <summary>Leads the player to more material for the selected guardian: to the chests that may hold it if he has any, otherwise to the shop.</summary>
public sealed class GuardianMaterialSource
{
    [Inject] public IUiLogicData Data { get; set; }
    [Inject] public IUiSelectionModel SelectionModel { get; set; }
    [Inject] public UiOpenInventorySignal OpenInventorySignal { get; set; }
    [Inject] public UiOpenShopSignal OpenShopSignal { get; set; }

    public bool Exists => HasChest() || Data.StartupDataModel.IsKnownShopTag(GetShopTag());

    string GuardianId => SelectionModel.SelectedGuardian.m_guardianId ?? "";

    public void Open()
    {
        if (HasChest()) OpenInventorySignal.Dispatch(UiInventoryContext.GuardianMaterial, UiResourceType.Invalid, false, 0);
        else OpenShopSignal.Dispatch(PaymentOfferType.None, GetShopTag());
    }

    /// <summary>The tag of the shop page that sells the material.</summary>
    string GetShopTag() => GameAssetDatabaseManager.GetGuardian(GuardianId)?.ShopTag ?? "";

    bool HasChest()
    {
        var (items, type) = (Data.ItemsDataProvider, Data.GuardianDataProvider.GetGuardianType(GuardianId));
        return items.GetAllItems(UiItemCategory.Chest)
            .Exists(chest => items.GetAvailableAmount(chest.itemId) > 0 && items.IsGuardianMaterialChestOfType(chest.itemId, type));
    }
}
