using Tarvenor.Ui.Data.Flags;
using Tarvenor.Ui.Data.Shops;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Popups;

namespace Tarvenor.Ui.Hud.Offers;

// STAND-IN(shop): the offer's dialog does not exist, so the popup is skipped.
/// Lets the shop open when the player has time, if it holds an offer for him that he has not seen by then.
public sealed class UiShowTargetedOfferCommand : Command
{
    [Inject] public ITargetedOfferDataProvider TargetedOfferDataProvider { get; set; }
    [Inject] public IFeatureFlagDataProvider FeatureFlagDataProvider { get; set; }
    [Inject] public UiPopupAutoOpener PopupAutoOpener { get; set; }

    public override void Execute()
    {
        if (!FeatureFlagDataProvider.IsShopDisabled() && !IsAllSeen()) PopupAutoOpener.Enqueue(DialogType.Payment, isConditionExpired: IsAllSeen);
    }

    bool IsAllSeen() => !TargetedOfferDataProvider.HasUnseenTargetedOffer();
}
