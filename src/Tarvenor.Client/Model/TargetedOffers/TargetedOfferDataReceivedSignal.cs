namespace Tarvenor.Model.TargetedOffers;

/// <summary>The server has sent all offers for this player.</summary>
public sealed class TargetedOfferDataReceivedSignal : Signal<List<Resp.PersonalOfferData>>;
