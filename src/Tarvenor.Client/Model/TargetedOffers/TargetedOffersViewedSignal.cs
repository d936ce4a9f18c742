namespace Tarvenor.Model.TargetedOffers;

/// The player has opened the shop, and so seen the offers for him.
public sealed class TargetedOffersViewedSignal : Signal;
