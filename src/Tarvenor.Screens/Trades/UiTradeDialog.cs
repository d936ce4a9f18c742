/*
 * Lets the player choose one resource and an amount, and sends them off as a trade march.
 * AddListeners shows the duration for the target and restores the last choice; from then on,
 * updates run through UpdateContent to UpdateRange and UpdateAmount, which set the slider's
 * limits, the fee, the error and the send button. The target is the player in the TradeContext or,
 * without one, the selected city. Each update checks first that the target is still an ally. The
 * last resource and amount are static, so they outlive the dialog.
 */
using Tarvenor.Core;
using Tarvenor.Model.Marches;
using Tarvenor.Net;
using Tarvenor.Rules;
using Tarvenor.Ui.Framework.Boxes;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.WorldMap.Data;
using Event = Tarvenor.Vocabulary.UiLogicEventType;

namespace Tarvenor.Ui.Screens.Trades;

/// <summary>Sends goods to an ally: to the player that it was opened for, or to the selected city. It closes when its target is no ally any more.</summary>
public sealed class UiTradeDialog : UiServerDrivenView
{
    /// <summary>What was chosen last, until the program ends.</summary>
    static UiResourceType s_lastSelectedResource;
    /// <summary>
    /// Saved in RemoveListeners and put back by RepeatLastChoice.
    /// </summary>
    static long s_lastSelectedAmount;

    [Authored] public UiTradeResource[] m_resources = [];
    [Authored] public AmountPart m_slider;
    [Authored] public UiButton m_btCancel, m_btSend;
    [Authored] public StatPart m_tradeFee, m_maximum, m_marchDuration;
    /// <summary>Why nothing can be sent.</summary>
    [Authored] public Text m_error;
    [Authored] public Animator[] m_flashAnimators = [];

    /// <summary>
    /// Zero until the first choice, which RepeatLastChoice takes as a sign to fall back on the
    /// static one.
    /// </summary>
    UiResourceType m_selectedResource;
    /// <summary>
    /// Set by ShowDuration and kept, because UpdateAmount also runs when only the slider or the
    /// stock has changed.
    /// </summary>
    bool m_isTooFar;

    [Inject] public MarchOrders Orders { get; set; }
    [Inject] public IDynamicMapDataService MapService { get; set; }
    [Inject] public AnswerWatch AnswerWatch { get; set; }
    [Inject] public WmCityUpdatedSignal CityUpdatedSignal { get; set; }
    [Inject] public WmUnselectSelectedEntityAndCloseAllDialogsSignal UnselectWorldmapEntity { get; set; }

    /// <summary>
    /// With no TradeContext this is -1, and the tests for a value above zero then turn to the
    /// selected city.
    /// </summary>
    int PlayerId => LocalContext is TradeContext { PlayerId: var player } ? player : -1;
    static float Fee => Data.BuildingDataProvider.GetTradeFeePercent();
    static double StockOf(UiResourceType resource) => Data.CityResourcesDataProvider.GetValue(resource);

    /// <summary>
    /// Called by a click on a UiTradeResource and by RepeatLastChoice. The choice is stored before
    /// UpdateRange, which reads the stock of m_selectedResource.
    /// </summary>
    public void SelectResource(UiResourceType resource)
    {
        m_selectedResource = s_lastSelectedResource = resource;
        foreach (var each in m_resources) each.Selected = each.ResourceType == resource;
        UpdateRange();
    }

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        // The test for the open overlay keeps an update that arrives while the trade is not open
        // from raising the message box.
        if (IsTargetAlly()) UpdateRange();
        else if (OverlayStack?.IsOpen(OverlayType.Trade) == true) GiveUp();
    }

    protected override void OnWake()
    {
        base.OnWake();
        UpdateEventType(Event.OneSecondUpdate | Event.CityResources | Event.BuildingData | Event.ModifiersData
            | Event.CityInformationData | Event.AllianceMemberData | Event.AllianceData);
        m_slider.Changed += _ => UpdateAmount();
        m_slider.ConfirmWith(() => m_btSend.PerformClick());
        m_btCancel.SetClickCallback(_ => Close());
        m_btSend.SetClickCallback(OnBtSend);
        m_btSend.SetOrder(MarchOrders.SendKey);
    }

    protected override void AddListeners()
    {
        base.AddListeners();
        CityUpdatedSignal.AddListener(OnCityUpdated);
        foreach (var animator in m_flashAnimators) OverlayStack?.AddFlashAnimator(animator);
        // Starts with the position that is known already, so that a duration is shown at once; the
        // answer to the request below corrects it.
        ShowDuration(PlayerId > 0
            ? Data.AllianceDataProvider.GetMemberCityPosition(Data.AllianceDataProvider.GetMemberIndex(PlayerId))
            : Data.CityDataProvider.SelectedCityPos);
        // The city may have moved since the list of members was loaded.
        if (PlayerId is > 0 and var ally) AnswerWatch.Run<Resp.PlaceableCoordinates>(
            "map", () => MapService.PlayerCoordinates(ally), answer => OnPlayerCoordinates(ally, answer), _ => { });
        RepeatLastChoice();
    }

    protected override void RemoveListeners()
    {
        // Saved whenever the listeners go, so an amount is remembered even if it was never sent.
        s_lastSelectedAmount = m_slider.Value;
        foreach (var animator in m_flashAnimators) OverlayStack?.RemoveFlashAnimator(animator);
        CityUpdatedSignal.RemoveListener(OnCityUpdated);
        base.RemoveListeners();
    }

    bool IsTargetAlly() => Data.AllianceDataProvider.IsPartOfAlliance()
        && (PlayerId > 0 ? Data.AllianceDataProvider.GetMemberIndex(PlayerId) != -1 : Data.CityDataProvider.IsAlly());

    /// <summary>Closes the dialog and tells why. The offer of one more march goes, too, because an item would be used up in vain.</summary>
    static void GiveUp()
    {
        foreach (var overlay in new[] { OverlayType.UnlockPremium, OverlayType.MarchLimitReached, OverlayType.Trade })
            OverlayStack?.Close(overlay, immediate: false);
        MessageBoxTools.ShowNoLongerAllies();
    }

    void OnCityUpdated(MapDataCity city, int changes, bool isNewFigure) => NotifyDirty();

    /// <summary>By now, the dialog may be open for another ally.</summary>
    void OnPlayerCoordinates(int ally, Resp.PlaceableCoordinates? answer)
    {
        // A dialog that now aims at a city has a PlayerId of -1, so a late answer for a player is
        // dropped there as well.
        if (ally == PlayerId && answer?.coordinates is { } city) ShowDuration(new(city.x, city.y));
    }

    void ShowDuration(IntVector2 city)
    {
        var marches = Data.MarchDataProvider;
        int seconds = marches.GetMarchDurationSecs(marches.GetTradeMarchSpeed(), Data.CityDataProvider.GetDistanceFromPlayerCity(city.x, city.y));
        m_marchDuration.Show(UiTextTools.FormatRemainingTime(seconds, twoParts: true));
        // An invalid position says nothing about the distance and must not block the sending.
        m_isTooFar = city != IntVector2.s_invalid && !Data.WmMarchDataProvider.IsValidMarchDistance(city.x, city.y);
        UpdateAmount();
    }

    void RepeatLastChoice()
    {
        // The order is this dialog's own choice, then the last one of the program, then the
        // largest stock. MaxBy keeps the first of equals, so the reversal favours the later
        // resource: with Gold 500, Brick 500 and Food 200, Brick is chosen.
        SelectResource(m_selectedResource != 0 ? m_selectedResource : s_lastSelectedResource != 0 ? s_lastSelectedResource
            : m_resources.Reverse().MaxBy(resource => StockOf(resource.ResourceType))!.ResourceType);
        // Must follow SelectResource, which sets the range for the chosen resource.
        m_slider.SetSilently(s_lastSelectedAmount);
        NotifyDirty();
    }

    void UpdateRange()
    {
        long most = TradeWork.Most(StockOf(m_selectedResource), Fee, Data.BuildingDataProvider.GetMaximumTradeAmount());
        // The lower end follows the upper one down to zero: a most of 800 gives 1 to 800, and a
        // most of 0 gives 0 to 0. That zero is what UpdateAmount reports as nothing to send.
        m_slider.SetRange(Math.Min(1, most), most);
        m_maximum.Show(UiTextTools.FormatResourceValue(most));
        UpdateAmount();
    }

    void UpdateAmount()
    {
        m_tradeFee.Show(UiTextTools.FormatResourceValue(TradeWork.Fee(m_slider.Value, Fee)));
        // The distance comes first, since no other amount would help against it.
        string? error = m_isTooFar ? "base.errors.3-1070" : m_slider.Value == 0 ? "base.trade.nothing_to_send" : null;
        m_error.SceneObject.SetActive(error != null);
        if (error != null) m_error.Value = UiTextTools.Localize(error);
        m_btSend.SetEnabled(error == null);
    }

    bool OnBtSend(UiButton button)
    {
        if (Data.ExtendedMarchDataProvider.IsMarchCountMaxReached())
        {
            MessageBoxTools.ShowMarchLimitReached();
            return true;
        }
        // The values are copied at the click, so the order carries what was chosen then, even if
        // the selection changes before the lambdas run.
        var (player, city, resource, amount) = (PlayerId, Data.CityDataProvider.CityId, m_selectedResource, m_slider.Value);
        return player > 0
            ? Orders.Send(march => march.SendTradeToPlayer(player, resource, amount), WhileOpen(() => Close()))
            : Orders.Send(march => march.SendTradeToCity(city, resource, amount), WhileOpen(() =>
            {
                Close();
                UnselectWorldmapEntity.Dispatch();
            }));
    }

    /// <summary>
    /// Returns true so that it can serve as the result of a click callback.
    /// </summary>
    static bool Close()
    {
        OverlayStack?.Close(OverlayType.Trade, immediate: false);
        return true;
    }
}
