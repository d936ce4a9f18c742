namespace Tarvenor.Model.TargetedOffers;

/// <summary>The player has opened the shop, and so seen the offers for him.</summary>
public sealed class TargetedOffersViewedSignal : Signal;
