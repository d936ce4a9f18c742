/*
 * Ties the arrival of offers to the command that stores them, and their viewing to the command
 * that reports them; both commands work on the one TargetedOfferModel.
 */
namespace Tarvenor.Model.TargetedOffers;

/// <summary>Offers for this player alone.</summary>
public sealed class TargetedOfferBindings : IComponentMapping
{
    public void MapCommands(CommandBinder commands)
    {
        commands.Bind<TargetedOfferDataReceivedSignal, TargetedOfferDataReceivedCommand>();
        commands.Bind<TargetedOffersViewedSignal, TargetedOffersViewedCommand>();
    }

    public void MapModels(Binder binder) => binder.Single<TargetedOfferModel>();
}
