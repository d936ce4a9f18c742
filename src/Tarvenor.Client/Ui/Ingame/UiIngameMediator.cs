/*
 * Turns signals from the rest of the interface into opened dialogs: shop, inventory, leaderboards,
 * march setup, crafting book and guardian screen. What a dialog needs is written to shared models
 * such as StateModel and SelectionModel before it opens, so the order within the methods matters.
 * The shop takes longer: OpenShop requests the products, and StopWaiting opens the dialog once the
 * list is there. Apart from that, TrackAppStart follows scene switches for as long as the mediator
 * is registered.
 */
using System.Globalization;
using Tarvenor.Frame.Application;
using Tarvenor.Model.Cities;
using Tarvenor.Model.Guardians;
using Tarvenor.Model.Marches;
using Tarvenor.Model.Payments;
using Tarvenor.Model.Players;
using Tarvenor.Net;
using Tarvenor.Services.Trackers;
using Tarvenor.Tutorial;
using Tarvenor.Ui.Data.Cities;
using Tarvenor.Ui.Data.Flags;
using Tarvenor.Ui.Data.Guardians;
using Tarvenor.Ui.Framework.Boxes;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Selections;
using Tarvenor.Ui.Framework.Signals;
using Tarvenor.Ui.Framework.States;
using Tarvenor.Ui.Framework.Views;

namespace Tarvenor.Ui.Ingame;

/// <summary>Opens the dialogs that everybody may ask for, and notes when the player is in the game.</summary>
public sealed class UiIngameMediator : UiMediator<UiIngameMediator, UiIngame>
{
    /// <summary>
    /// True until the first scene switch, so readiness is reported once for each mediator.
    /// </summary>
    bool m_trackAppReady = true;
    /// <summary>
    /// True while a requested shop has still to open; the first answer clears it, whether it
    /// succeeded or failed.
    /// </summary>
    bool m_openShop;

    [Inject] public ApplicationModel ApplicationModel { get; set; }
    [Inject] public IUiSelectionModel SelectionModel { get; set; }
    [Inject] public UiStateModel StateModel { get; set; }
    [Inject] public IFeatureFlagDataProvider FeatureFlagDataProvider { get; set; }
    [Inject] public SceneSwitchedSignal SceneSwitchedSignal { get; set; }
    [Inject] public ITrackingService TrackingService { get; set; }
    [Inject] public ICityResourcesDataProvider Resources { get; set; }
    [Inject] public PlayerModel PlayerModel { get; set; }
    [Inject] public PlayerCityModel PlayerCityModel { get; set; }
    [Inject] public TutorialStepActiveSignal TutorialStepActive { get; set; }
    [Inject] public UiOpenShopSignal OpenShopSignal { get; set; }
    [Inject] public UiOpenInventorySignal OpenInventorySignal { get; set; }
    [Inject] public UiOpenLeaderboardsSignal OpenLeaderboardSignal { get; set; }
    [Inject] public UiSetupArmySignal SetupArmySignal { get; set; }
    [Inject] public UiOpenCraftingBookSignal OpenCraftingBookSignal { get; set; }
    [Inject] public GuardianViewModel GuardianViewModel { get; set; }
    [Inject] public UiOpenGuardianScreenSignal OpenGuardianScreenSignal { get; set; }
    [Inject] public MarchErrorSignal MarchErrorSignal { get; set; }
    [Inject] public ITvPaymentService TvPaymentService { get; set; }
    [Inject] public ShowLoadingIndicatorSignal ShowLoadingIndicatorSignal { get; set; }
    [Inject] public AnswerWatch AnswerWatch { get; set; }

    /// <summary>
    /// UiIngame offers its dialog manager only through the interface, hence the cast. Null if the
    /// screen has none.
    /// </summary>
    IUiDialogManager? DialogManager => ((IUiIngame)View).DialogManager;

    public override void OnRegister()
    {
        base.OnRegister();
        SceneSwitchedSignal.AddListener(TrackAppStart);         // also while the loading screen stands in for this one
    }

    public override void OnRemove()
    {
        SceneSwitchedSignal.RemoveListener(TrackAppStart);
        base.OnRemove();
    }

    /// <summary>
    /// Each listener added here needs its counterpart in NotifyRemoveListeners, or a request would
    /// be handled again after the listeners are added anew.
    /// </summary>
    protected override void NotifyAddListeners()
    {
        TutorialStepActive.AddListener(DisableBackButton);
        OpenShopSignal.AddListener(OpenShop);
        OpenInventorySignal.AddListener(OpenInventory);
        OpenLeaderboardSignal.AddListener(OpenLeaderboards);
        // Goes straight to the view. Removal works because a delegate for the same method of the
        // same view counts as equal.
        SetupArmySignal.AddListener(View.OpenSetupArmyDialog);
        OpenCraftingBookSignal.AddListener(OpenCraftingBook);
        OpenGuardianScreenSignal.AddListener(OpenGuardianScreen);
        MarchErrorSignal.AddListener(ShowMarchError);
    }

    protected override void NotifyRemoveListeners()
    {
        TutorialStepActive.RemoveListener(DisableBackButton);
        OpenShopSignal.RemoveListener(OpenShop);
        OpenInventorySignal.RemoveListener(OpenInventory);
        OpenLeaderboardSignal.RemoveListener(OpenLeaderboards);
        SetupArmySignal.RemoveListener(View.OpenSetupArmyDialog);
        OpenCraftingBookSignal.RemoveListener(OpenCraftingBook);
        OpenGuardianScreenSignal.RemoveListener(OpenGuardianScreen);
        MarchErrorSignal.RemoveListener(ShowMarchError);
    }

    /// <summary>
    /// Runs at each scene switch. The report is sent at the first one only, while the status is set
    /// to InGame at any switch that finds full connectivity.
    /// </summary>
    void TrackAppStart()
    {
        if (m_trackAppReady) TrackReadyToPlay();
        m_trackAppReady = false;
        if (ApplicationModel.IsFullConnectivity) ApplicationModel.ApplicationStatus = ApplicationModel.ApplicationStatusType.InGame;
    }

    void TrackReadyToPlay()
    {
        var place = PlayerCityModel.Coordinates;
        TrackingService.ReadyToPlay(new(Stock(UiResourceType.Brick), Stock(UiResourceType.Food), Stock(UiResourceType.Gold),
            PlayerModel.PlayerInfo?.power ?? 0, Stock(UiResourceType.Ankh), upkeep: 0, Stock(UiResourceType.Worship), place.x, place.y));

        // Capped before the cast, because a stock beyond the int range would not survive it:
        // 3,000,000,000 is reported as 2,147,483,647.
        int Stock(UiResourceType type) => (int)Math.Min(Resources.GetValue(type), int.MaxValue);
    }

    /// <summary>
    /// The view only stores the flag; UiEscapeKey reads it when the key is pressed.
    /// </summary>
    void DisableBackButton(bool active) => ((IUiIngame)View).TutorialStepActive = active;

    void OpenShop(PaymentOfferType offer, string tag)
    {
        // Checked before anything is changed, so a disabled shop leaves the selected offer and tag
        // as they were.
        if (FeatureFlagDataProvider.IsShopDisabled())
        {
            ((IUiIngame)View).MessageBoxManager?.ShowInfo("base.payment.shop_disabled_title", "base.payment.shop_disabled_text", negative: true);
            return;
        }
        // The shop already shows this offer, so there is nothing to request.
        if (offer == SelectionModel.PaymentOfferType && DialogManager?.GetCurrentDialogType() == DialogType.Payment) return;
        (SelectionModel.PaymentOfferType, SelectionModel.UsedShopTag) = (offer, tag);
        m_openShop = true;
        // Remembers where the player was when asking. If he has left by the time the answer comes,
        // neither the shop nor an error message appears.
        var place = Place.Here;
        // Paired with the dispatch of false in StopWaiting, which both the answer and the failure
        // reach, so the indicator goes away either way.
        ShowLoadingIndicatorSignal.Dispatch(true, IndicatorHandleType.Shop);
        // The request waits until the payment service is free, so a second click does not run into
        // the first one's request. Success and failure each end in StopWaiting.
        AnswerWatch.RunWhenFree(TvPaymentService, () => AnswerWatch.Run<Resp.PaymentProductList>(
            TvPaymentService.ServiceName, () => RequestProducts(tag), _ => StopWaiting(opens: !place.IsLeft), failure =>
            {
                StopWaiting(opens: false);
                if (!place.IsLeft) MessageBoxTools.ShowNoAnswer(failure);
            }));
    }

    /// <summary>
    /// The default tag uses the overload without an argument; other tags are passed on.
    /// </summary>
    void RequestProducts(string tag)
    {
        if (tag == TvPaymentModel.SHOP_TAG_DEFAULT) TvPaymentService.RequestProductList();
        else TvPaymentService.RequestProductList(tag);
    }

    /// <summary>Several clicks open the shop once.</summary>
    void StopWaiting(bool opens)
    {
        // Hidden even if the shop stays shut. With two clicks, the first answer opens the shop and
        // clears m_openShop, and the second finds it false and opens nothing.
        ShowLoadingIndicatorSignal.Dispatch(false, IndicatorHandleType.Shop);
        if (opens && m_openShop) View.OpenShop();
        m_openShop = false;
    }

    void OpenInventory(UiInventoryContext context, UiResourceType resource, bool deselectOnClose, int requiredAmount)
    {
        // If the inventory is already in front, its history entry and the needs of its last use go
        // first, so that the new needs are not added to the old ones.
        if (DialogManager?.GetCurrentDialogType() == DialogType.Inventory)
        {
            DialogManager.RemoveCurrentFromHistoryEntry();          // one press leaves the inventory, whatever it was used for
            StateModel.InventoryRequiredResources.Clear();
        }
        // The map deselects a march a moment after it has turned back, when this may be open already.
        if (context == UiInventoryContext.SpeedUpMarch) SelectionModel.ItemTargetId = SelectionModel.SelectedMarch.ToString(CultureInfo.InvariantCulture);
        // Context, needs and the deselect flag have to be in place before the dialog opens;
        // InventoryNeeds is built from the list that the next line extends.
        StateModel.InventoryContext = context;
        StateModel.AddInventoryResource(resource, requiredAmount);
        StateModel.DeselectEntityOnInventoryClose = deselectOnClose;
        DialogType.Inventory.OpenDialog(new InventoryNeeds(StateModel.InventoryRequiredResources), closeOthers: true);
    }

    void OpenLeaderboards(UiLeaderboardType type, UiLeaderboardContext context, long focus) =>
        DialogType.Leaderboards.OpenDialog(new RankingContext(type, context), closeOthers: true);

    /// <summary>The player may have left the screen that sent the march.</summary>
    static void ShowMarchError(UiMarchErrorType error, int group) => MessageBoxTools.ShowCustomServerMarchError((int)error, group, callBack: null);

    void OpenCraftingBook() => Open(DialogType.CraftingBook);
    void OpenGuardianScreen(UiGuardianTabType tab)
    {
        // The tab is set before the dialog opens, so the dialog can find it in the view model.
        // Which of the two dialogs opens depends on whether crafting is enabled.
        GuardianViewModel.Set(GuardianViewState.OpenTab, tab);
        Open(FeatureFlagDataProvider.IsCraftingEnabled() ? DialogType.Guardian : DialogType.Guardian3DView);
    }

    /// <summary>
    /// Does nothing if the screen has no dialog manager.
    /// </summary>
    void Open(DialogType type) => DialogManager?.OpenByType(type, closeOthers: true, overrideAddToHistory: false);
}
