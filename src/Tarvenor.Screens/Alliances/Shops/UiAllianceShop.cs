/*
 * Controls the shop dialog: it opens a page, sets the top bar, hint and currency to match, and
 * decides which page object is visible. Attaching the listeners opens the page remembered in the
 * dialog context, and the bottom bar signal later switches pages through the same OpenSubScreen.
 * The item list serves both buying and restocking, told apart by its IsShopItemList flag, while
 * the history has its own list. Data updates only re-check membership and visibility, without
 * reopening the page.
 */
using Tarvenor.Model.AllianceItems;
using Tarvenor.Model.AllianceResources;
using Tarvenor.Ui.Data.Powers;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Signals;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.Scrolling;

namespace Tarvenor.Ui.Screens.Alliances.Shops;

/// <summary>The alliance's shop, with pages for buying, restocking and the history of both. It requires a certain alliance level.</summary>
public sealed class UiAllianceShop : UiServerDrivenView
{
    public enum AllianceSubScreenType
    {
        /// <summary>
        /// Means that no page is open. It must not reach OpenSubScreen as a new page, since -1 is
        /// no index into m_subScreens.
        /// </summary>
        Invalid = -1,
        AlliancePlayerShop = 0,
        AllianceSupplierShop = 1,
        AllianceShopHistory = 2,
    }

    /// <summary>The open page, remembered for the way back.</summary>
    public sealed class UiAllianceDialogParams : IDialogContext
    {
        /// <summary>
        /// Defaults to 0, so a fresh context opens the player shop.
        /// </summary>
        public AllianceSubScreenType m_selectedScreenType;
    }

    public readonly record struct AllianceSubScreen(
        UiActionButtonType m_selectedActionBarItem, string m_headlineLocaKey, string m_hintLocaKey, UiResourceType Currency);

    /// <summary>Indexed by the value of the page.</summary>
    public static readonly AllianceSubScreen[] m_subScreens =
    [
        new(UiActionButtonType.AlliancePlayerShop, "base.allianceshop.headline_player_shop", "base.allianceshop.hint_player_shop", UiResourceType.AllianceCoin),
        new(UiActionButtonType.AllianceSupplierShop, "base.allianceshop.headline_supplier_shop", "base.allianceshop.hint_supplier_shop",
            UiResourceType.AllianceToken),
        new(UiActionButtonType.AllianceShopHistory, "base.allianceshop.headline_history", "base.allianceshop.hint_history", UiResourceType.AllianceCoin),
    ];

    [Authored] public UiDialog m_dialog;
    [Authored] public Text m_hint, m_emptyScreenText;
    [Authored] public UiAllianceShopList m_shopItemList;
    [Authored] public UiButton m_emptyScreenButton;
    [Authored] public SceneObject m_itemParent, m_historyParent, m_emptyScreen;
    [Authored] public UiResetScrollbar m_itemsScrollbar, m_historyScrollbar;

    AllianceSubScreenType m_currentOpenedSubscreen = AllianceSubScreenType.Invalid;

    [Inject] public IAllianceResourcesService AllianceResourcesService { get; set; }
    [Inject] public AllianceShopOrders Orders { get; set; }
    [Inject] public UiExecuteBottomBarActionSignal ExecuteBottomBarActionSignal { get; set; }

    /// <summary>
    /// Read anew at each use, so a level gained while the dialog is open unlocks the pages at the
    /// next update. Reaching exactly the minimum level is enough.
    /// </summary>
    static bool IsOpenForBusiness => Data.AllianceDataProvider.GetAllianceLevel(Data.PlayerDataProvider.GetAllianceId())
        >= Data.StartupDataModel.GetAllianceShopMinimumAllianceLevel();

    /// <summary>
    /// Switches to a page and requests the data it needs. Any value other than Invalid must have an
    /// entry in m_subScreens at its own number.
    /// </summary>
    public void OpenSubScreen(AllianceSubScreenType type)
    {
        // Pressing the button of the open page changes nothing, so its scroll position stays and
        // its data is not requested again.
        if (type == m_currentOpenedSubscreen) return;
        m_currentOpenedSubscreen = type;
        if (type == AllianceSubScreenType.AllianceShopHistory) Orders.LoadHistory(0, UiAllianceShopHistoryList.PAGE_SIZE);
        else if (type == AllianceSubScreenType.AllianceSupplierShop) AllianceResourcesService.RequestResources();
        var screen = m_subScreens[(int)type];
        ActionBar?.SelectedAction = screen.m_selectedActionBarItem;
        m_dialog.SetTopBarTitle(screen.m_headlineLocaKey, localize: true);
        m_dialog.SetTopBarResourceType(screen.Currency);
        m_hint.Value = UiTextTools.Localize(screen.m_hintLocaKey);
        // Also false for the history page, where the item list is hidden by ShowPage anyway.
        m_shopItemList.IsShopItemList = type == AllianceSubScreenType.AlliancePlayerShop;
        // Must follow the flag, because the refill reads it to choose between shop and supplier
        // items.
        m_shopItemList.RebuildList();
        // Reads m_currentOpenedSubscreen, so it has to come after that field is set. The page is
        // then already active when its scrollbar is reset.
        ShowPage();
        (type == AllianceSubScreenType.AllianceShopHistory ? m_historyScrollbar : m_itemsScrollbar).Reset();
        NotifyDirty();
    }

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        // An alliance id of -1 means the player has no alliance, for example after leaving it with
        // the shop open, and the dialog then closes.
        if (Data.PlayerDataProvider.GetAllianceId() == -1) DialogManager?.CloseCurrent();
        else ShowPage();
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        UpdateEventType(UiLogicEventType.PlayerData | UiLogicEventType.AllianceData | UiLogicEventType.AllianceDetailData);
        m_emptyScreenText.Value = UiTextTools.Fill(
            "base.allianceshop.insufficient_alliance_level_text", UiTextTools.MakeWhite($"{Data.StartupDataModel.GetAllianceShopMinimumAllianceLevel()}"));
        m_emptyScreenButton.SetClickCallback(_ =>
            DialogType.AllianceTemple.OpenDialog(new UiTempleContext(UiDivinePowerGroup.Alliance), closeOthers: true));
    }

    protected override void AddListeners()
    {
        base.AddListeners();
        ExecuteBottomBarActionSignal.AddListener(OnExecuteBottomBarAction);
        AllianceResourcesService.RequestResources();
        // Without a context of this type, the player shop opens.
        OpenSubScreen((LocalContext as UiAllianceDialogParams)?.m_selectedScreenType ?? AllianceSubScreenType.AlliancePlayerShop);
    }

    protected override void RemoveListeners()
    {
        ExecuteBottomBarActionSignal.RemoveListener(OnExecuteBottomBarAction);
        // Without this reset, reopening the dialog on the same page would return early in
        // OpenSubScreen and skip its setup and requests.
        m_currentOpenedSubscreen = AllianceSubScreenType.Invalid;
        base.RemoveListeners();
    }

    /// <summary>Below the required level, all pages only explain how to reach it.</summary>
    void ShowPage()
    {
        bool isOpen = IsOpenForBusiness, showsHistory = m_currentOpenedSubscreen == AllianceSubScreenType.AllianceShopHistory;
        m_emptyScreen.SetActive(!isOpen);
        m_itemParent.SetActive(isOpen && !showsHistory);
        m_historyParent.SetActive(isOpen && showsHistory);
    }

    void OnExecuteBottomBarAction(UiActionButtonType action)
    {
        // The index found is also the enum value, because the table is ordered by it: the supplier
        // button is found at 1, which is AllianceSupplierShop. Actions that belong to no page give
        // -1 and are ignored.
        int page = Array.FindIndex(m_subScreens, screen => screen.m_selectedActionBarItem == action);
        if (page < 0) return;
        // The context is updated in place, so opening the dialog again with the same context leads
        // back to this page.
        if (LocalContext is UiAllianceDialogParams context) context.m_selectedScreenType = (AllianceSubScreenType)page;
        OpenSubScreen((AllianceSubScreenType)page);
    }
}
