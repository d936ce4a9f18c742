namespace Tarvenor.Model.TargetedOffers;

/// Offers for this player alone.
public sealed class TargetedOfferBindings : IComponentMapping
{
    public void MapModels(Binder binder) => binder.Single<TargetedOfferModel>();
}
