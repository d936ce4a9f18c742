using Tarvenor.Model.Cities;
using Tarvenor.Model.Items;
using Tarvenor.Net;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Buttons;

namespace Tarvenor.Ui.Screens.Sales;

/// The bazaar: items at a reduced price until the next set comes, what the player has saved, and the visitor's chest.
public sealed class UiIngameSales : UiServerDrivenView
{
    [Authored] public StatPart m_remainingTime, m_totalSaving, m_visitorTime;
    [Authored] public SceneObject m_offers, m_loadingContainer;
    [Authored] public UiButton m_claimButton;

    bool m_isRequested;
    int m_lastSavedCosts;

    [Inject] public IItemsService ItemService { get; set; }
    [Inject] public VisitorOrders VisitorOrders { get; set; }
    [Inject] public AnswerWatch AnswerWatch { get; set; }

    static bool HasVisitorArrived => Data.VisitorDataProvider.GetVisitorId() != 0 && Data.VisitorDataProvider.GetRemainingTime() < 1;

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        m_claimButton.SceneObject.SetActive(HasVisitorArrived);
        m_claimButton.SetOrder(VisitorOrders.Key);
        m_visitorTime.SceneObject.SetActive(!HasVisitorArrived && Data.VisitorDataProvider.GetVisitorId() != 0);
        m_visitorTime.Show(Duration(Data.VisitorDataProvider.GetRemainingTime()));
        m_remainingTime.Show(Duration(Data.IngameSalesDataProvider.GetRemainingOfferTime()));
        if (updateType == UiLogicEventType.OneSecondUpdate) return;
        ShowSavings(Data.IngameSalesDataProvider.GetTotalSavedCosts());
        bool isDue = Data.IngameSalesDataProvider.AreNewOffersAvailable();
        m_loadingContainer.SetActive(isDue);
        m_offers.SetActive(!isDue);
        if (isDue) RequestOffers();
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        m_claimButton.SetClickCallback(_ => VisitorOrders.ClaimReward(Data.VisitorDataProvider.GetVisitorId()));
        UpdateEventType(UiLogicEventType.OneSecondUpdate | UiLogicEventType.IngameSales | UiLogicEventType.VisitorChanged);
    }

    static string Duration(long seconds) => UiTextTools.FormatRemainingTime((uint)Math.Clamp(seconds, 0, uint.MaxValue), twoParts: true);

    void ShowSavings(int total)
    {
        if (m_lastSavedCosts > 0 && total > m_lastSavedCosts) Ingame?.GetItemAnimator?.StartNumberScaleUpAnimation(m_totalSaving.Value.SceneObject);
        m_totalSaving.Show(UiTextTools.FormatAnkhs(total));
        m_lastSavedCosts = total;
    }

    /// Once, however often the view is refreshed meanwhile.
    void RequestOffers()
    {
        if (m_isRequested) return;
        m_isRequested = true;
        AnswerWatch.RunWhenFree(ItemService, () => AnswerWatch.Run<Resp.ItemDiscountList>(
            ItemService.ServiceName, () => ItemService.RequestIngameSales(), _ => m_isRequested = false, _ => m_isRequested = false));
    }
}
