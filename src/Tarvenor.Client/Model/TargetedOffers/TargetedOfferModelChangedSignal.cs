namespace Tarvenor.Model.TargetedOffers;

/// There are other offers for this player.
public sealed class TargetedOfferModelChangedSignal : Signal;
