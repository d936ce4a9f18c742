namespace Tarvenor.Model.TargetedOffers;

/// <summary>There are other offers for this player.</summary>
public sealed class TargetedOfferModelChangedSignal : Signal;
