/*
 * Checks the flags and the test group, then either postpones the offer because of a tutorial or
 * queues the payment dialog. One stored time carries the state between runs: WasShownToday reads
 * it, and both the tutorial branch and NoteShown write it. NoteShown also prepares the selection
 * that the shop opens with.
 */
using Tarvenor.Frame.Prefs;
using Tarvenor.Model.Payments;
using Tarvenor.Tutorial;
using Tarvenor.Ui.Data.Flags;
using Tarvenor.Ui.Data.Rewards;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Popups;
using Tarvenor.Ui.Framework.Selections;

namespace Tarvenor.Ui.Hud.Offers;

/// <summary>Queues the shop to open once a day, for the players of a test group.</summary>
public sealed class UiShowDailyShopOfferCommand : Command
{
    /// <summary>A tutorial in the late evening also postpones the offer of the next day.</summary>
    const int HOURS_OF_PEACE = 2;

    [Inject] public TutorialModel TutorialModel { get; set; }
    [Inject] public IUiSelectionModel SelectionModel { get; set; }
    [Inject] public TvPaymentModel PaymentModel { get; set; }
    [Inject] public UiPopupAutoOpener PopupAutoOpener { get; set; }
    [Inject] public ITvPlayerPrefs TvPlayerPrefs { get; set; }
    [Inject] public IFeatureFlagDataProvider FeatureFlagDataProvider { get; set; }
    [Inject] public ICohortiaDataProvider CohortiaDataProvider { get; set; }
    [Inject] public IVipDataProvider VipDataProvider { get; set; }

    public override void Execute()
    {
        if (!FeatureFlagDataProvider.DisplayShopDaily() || !CohortiaDataProvider.IsPlayerInDailyShopTestGroup() || FeatureFlagDataProvider.IsShopDisabled())
            return;
        // The login streak popup takes precedence and leaves the stored day untouched, so a later
        // run can still queue the shop.
        if (TutorialModel.IsTutorialActive()) TvPlayerPrefs.LastShopOfferDay = DateTime.Now.AddHours(HOURS_OF_PEACE);
        else if (!VipDataProvider.ShouldShowLoginStreakPopup() && !WasShownToday()) PopupAutoOpener.Enqueue(DialogType.Payment, NoteShown, WasShownToday);
    }

    /// <summary>
    /// Later times count as well: a tutorial at 23:00 stores 01:00 of the next day, which keeps
    /// this true until that day ends.
    /// </summary>
    bool WasShownToday() => TvPlayerPrefs.LastShopOfferDay >= DateTime.Today;

    void NoteShown()
    {
        // Noted when the queue calls back, not when the shop is queued, so an entry that never
        // gets its turn does not use up the day.
        TvPlayerPrefs.LastShopOfferDay = DateTime.Today;
        (SelectionModel.PaymentOfferType, SelectionModel.UsedShopTag) = (PaymentOfferType.None, TvPaymentModel.SHOP_TAG_DEFAULT);
        if (GetNextSpecialOffer() is not { } offer) return;
        SelectionModel.SelectedPaymentOfferId = SelectionModel.SelectedOfferBackendProductId = offer;
    }

    /// <summary>The offer that ends first; of several, the last in the catalogue.</summary>
    string? GetNextSpecialOffer() =>
        PaymentModel.GetProductList(TvPaymentModel.SHOP_TAG_DEFAULT)?.Reverse()
            .Where(product => product.endsAt > 0).MinBy(product => product.endsAt)?.additionalInfo?.id;
}
