using Tarvenor.Frame.Application;
using Tarvenor.Model.Guardians;
using Tarvenor.Ui.Data.Items;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Signals;
using Tarvenor.Ui.Framework.States;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Widgets.Buttons;

namespace Tarvenor.Ui.Screens.Inventories;

/// <summary>The inventory. It has a tab for each item category. Opened for a purpose, such as a speed-up, it lists only the items that fit.</summary>
public sealed class UiInventory : UiServerDrivenView
{
    [Inject] public UiExecuteBottomBarActionSignal ExecuteBottomBarAction { get; set; }
    [Inject] public UiGoToSlotSignal GoToSlot { get; set; }
    [Inject] public ApplicationModel ApplicationModel { get; set; }

    [Authored] public UiInventoryProgress m_progress;
    [Authored] public SceneObject m_resourceProgress, m_guardianProgress;
    [Authored] public UiInventoryResourceProgress m_requiredResources;
    [Authored] public UiInventoryItemList m_itemList;
    [Authored] public UiInventoryCraftingMaterialShopBanner m_craftingMaterialShopBanner;
    /// <summary>Covers the place of the hidden bottom bar.</summary>
    [Authored] public SceneObject m_footVeil;
    [Authored] public UiDialog m_dialog;
    /// <summary>The tabs, in the order of the bottom bar.</summary>
    [Authored] public List<UiActionButtonType> m_inventoryButtons = [];

    static UiInventoryContext Context => Data.StateModel.InventoryContext;
    static bool HasContext => Context != UiInventoryContext.Invalid;
    static InventoryPurpose? Purpose => InventoryPurpose.Of(Context);

    /// <summary>Whether items can do nothing more for what the inventory is open for.</summary>
    bool IsServed => Context switch
    {
        UiInventoryContext.GuardianXp => Data.GuardianDataProvider.IsAtMaxLevel(Data.GuardianDataProvider.GetUniqueId(SelectionModel.SelectedGuardian)),
        UiInventoryContext.ResourceRequired or UiInventoryContext.CraftingMaterialRequired => m_requiredResources.Fulfilled,
        _ => m_progress.RemainingSecondsTotal == 0,         // -1 while no work is shown
    };

    /// <summary>The category of the purpose; without a purpose, that of the tab that the player has selected.</summary>
    public static UiItemCategory GetItemCategory() => Purpose?.Category ?? SelectionModel.ItemCategory;

    public override void UpdateContent(UiLogicEventType updateType)
    {
        ShowPurpose();
        ShowShopBanner();
        m_progress.NotifyDirty(delayedUpdate: false);
        m_dialog.HideBottomBar = HasContext;
        base.UpdateContent(updateType);
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        UpdateEventType(UiLogicEventType.ItemData);
    }

    /// <summary>The panels only show how far it is, because they are awake also while another one is shown.</summary>
    protected override void OnFrame()
    {
        if (m_dialog.IsOpen && IsServed) CloseInventory();
    }

    protected override void OnContextChanged()
    {
        base.OnContextChanged();
        if (LocalContext is InventoryNeeds needs) Data.StateModel.InventoryRequiredResources = new(needs.Resources);
    }

    protected override void AddListeners()
    {
        base.AddListeners();
        ShowPurpose();
        ExecuteBottomBarAction.AddListener(OnClickActionBar);
        m_progress.Changed += m_itemList.RefreshRows;
        m_dialog.EnableBackButton(OnBtClose, useBackImage: false);
        if (HasContext) return;
        m_dialog.HideBottomBar = false;
        var unused = Data.FeatureFlagDataProvider.IsCraftingEnabled()
            ? UiActionButtonType.InventoryCategoryBoostChest
            : UiActionButtonType.InventoryCraftingMaterials;
        m_dialog.SetActionButtons([.. m_inventoryButtons.Where(tab => tab != unused)]);
        if (DialogManager is not { GoingBack: true }) ChooseFirstTab();
        if (ActionBar is { } bar) bar.SelectedAction = InventoryTabs.GetActionButtonType(SelectionModel.ItemCategory);
    }

    protected override void RemoveListeners()
    {
        ExecuteBottomBarAction.RemoveListener(OnClickActionBar);
        m_progress.Changed -= m_itemList.RefreshRows;
        if (ActionBar is { } bar) bar.SelectedAction = UiActionButtonType.Invalid;
        m_resourceProgress.SetActive(false);
        m_guardianProgress.SetActive(false);
        m_progress.SceneObject.SetActive(false);
        Data.StateModel.InventoryRequiredResources.Clear();
        base.RemoveListeners();
    }

    /// <summary>Leads to the building whose work is done, else back.</summary>
    void CloseInventory()
    {
        int slot = m_progress.Slot;
        bool stands = Data.BuildingDataProvider.GetType(slot) != UiBuildingType.Invalid;            // it may have been torn down
        if (ApplicationModel.InsideCity && stands) GoToSlot.Dispatch(slot, UiActionButtonType.BuildingInfo);
        else DialogManager?.GoBack();
    }

    void ShowPurpose()
    {
        string title = Purpose?.Title ?? "base.title.Inventory";
        if (m_dialog.m_topBarTitle != title) m_dialog.SetTopBarTitle(title, localize: true);
        m_resourceProgress.SetActive(Purpose?.Above == InventoryPurpose.Head.Resources && Data.StateModel.InventoryRequiredResources.Count > 0);
        m_guardianProgress.SetActive(Purpose?.Above == InventoryPurpose.Head.Guardian);
        m_footVeil.SetActive(HasContext);
        m_progress.SceneObject.SetActive(Purpose?.Above == InventoryPurpose.Head.Work);
    }

    /// <summary>Players who have a chest start on the tab of the chests.</summary>
    void ChooseFirstTab()
    {
        if (Data.ItemsDataProvider.GetAvailableAmount(UiItemCategory.Chest | UiItemCategory.BoostChest) > 0)
            OnClickActionBar(UiActionButtonType.InventoryCategoryChest);
        else if (SelectionModel.ItemCategory == UiItemCategory.Invalid) OnClickActionBar(UiActionButtonType.InventoryCategoryResource);
    }

    void OnClickActionBar(UiActionButtonType tab)
    {
        var category = InventoryTabs.GetItemCategory(tab);
        if (category == UiItemCategory.All) return;
        if (ActionBar is { } bar) bar.SelectedAction = tab;
        if (!HasContext) SelectionModel.ItemCategory = category;
        m_itemList.Restart();
        ShowShopBanner();
    }

    void ShowShopBanner() => m_craftingMaterialShopBanner.SceneObject.SetActive(GetItemCategory() == UiItemCategory.CraftingMaterials);

    /// <summary>Clears the selection that the inventory was opened for, if the opener asked for it.</summary>
    static bool OnBtClose(UiButton button)
    {
        if (!Data.StateModel.DeselectEntityOnInventoryClose) return true;
        if (Context == UiInventoryContext.SpeedUpBuilding) SelectionModel.Deselect();
        else if (Context == UiInventoryContext.SpeedUpMarch) SelectionModel.SetSelectedMarchId(-1);
        else if (Context is UiInventoryContext.GuardianXp or UiInventoryContext.ResurrectGuardian or UiInventoryContext.GuardianMaterial)
            SelectionModel.SelectedGuardian = UniqueGuardianStruct.Null;
        return true;
    }
}
