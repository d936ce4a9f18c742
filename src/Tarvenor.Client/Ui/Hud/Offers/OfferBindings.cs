/*
 * Ties three shop signals to their commands: a purchase request leads to a notice, while the two
 * offer signals queue the shop under different conditions.
 */
using Tarvenor.Frame;
using Tarvenor.Model.Payments;
using Tarvenor.Ui.Framework.Signals;

namespace Tarvenor.Ui.Hud.Offers;

/// <summary>Interface bindings for shop offers.</summary>
public sealed class OfferBindings : IFeatureBindings
{
    public void MapCommands(CommandBinder commands)
    {
        commands.Bind<BuyProductSignal, BuyProductCommand>();
        commands.Bind<UiShowDailyShopOfferSignal, UiShowDailyShopOfferCommand>();
        commands.Bind<UiShowTargetedOfferSignal, UiShowTargetedOfferCommand>();
    }
}
