/*
 * Shows the state of the sales and asks the server for a new set when one is due. The tick of each
 * second refreshes the claim button and the countdown, and other events also refresh the savings
 * and the choice between offers and loading sign. RequestOffers is called from there, and
 * m_isRequested holds back repeats until a callback clears it.
 */
using Tarvenor.Model.Cities;
using Tarvenor.Model.Items;
using Tarvenor.Net;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Hud.Visitors;
using Tarvenor.Ui.Widgets.Buttons;

namespace Tarvenor.Ui.Screens.Sales;

/// <summary>The bazaar: items at a reduced price until the next set, the player's savings, and the visitor's chest.</summary>
public sealed class UiIngameSales : UiServerDrivenView
{
    [Authored] public StatPart m_remainingTime, m_totalSaving;
    [Authored] public SceneObject m_offers, m_loadingContainer;
    [Authored] public UiButton m_claimButton;
    [Authored] public UiMysteryChestFloater m_mysteryChest;

    bool m_isRequested;
    int m_lastSavedCosts;

    [Inject] public IItemsService ItemService { get; set; }
    [Inject] public AnswerWatch AnswerWatch { get; set; }

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        m_claimButton.SceneObject.SetActive(m_mysteryChest.CanBeOpened());
        m_claimButton.SetOrder(VisitorOrders.Key);
        m_remainingTime.Show(Duration(Data.IngameSalesDataProvider.GetRemainingOfferTime()));
        // The comparison is exact, so an update that combines the tick with another event still
        // goes on.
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
        m_claimButton.SetClickCallback(m_mysteryChest.OnClick);
        UpdateEventType(UiLogicEventType.OneSecondUpdate | UiLogicEventType.IngameSales | UiLogicEventType.VisitorChanged);
    }

    static string Duration(long seconds) => UiTextTools.FormatRemainingTime(seconds, twoParts: true);

    void ShowSavings(int total)
    {
        // Animates only a rise from a total above zero. From 0 to 50 stays still, as on the first
        // display, 50 to 80 animates, and 80 to 20 does not.
        if (m_lastSavedCosts > 0 && total > m_lastSavedCosts) Ingame?.GetItemAnimator?.StartNumberScaleUpAnimation(m_totalSaving.Value.SceneObject);
        m_totalSaving.Show(UiTextTools.FormatAnkhs(total));
        m_lastSavedCosts = total;
    }

    /// <summary>Sends only one request, however often the view is refreshed until the answer.</summary>
    void RequestOffers()
    {
        if (m_isRequested) return;
        m_isRequested = true;
        // Both callbacks clear the flag, so a later refresh can ask again if offers are still due.
        AnswerWatch.RunWhenFree(ItemService, () => AnswerWatch.Run<Resp.ItemDiscountList>(
            ItemService.ServiceName, () => ItemService.RequestIngameSales(), _ => m_isRequested = false, _ => m_isRequested = false));
    }
}
