namespace Tarvenor.Model.TargetedOffers;

/// The server has sent all offers for this player.
public sealed class TargetedOfferDataReceivedSignal : Signal<List<Resp.PersonalOfferData>>;
