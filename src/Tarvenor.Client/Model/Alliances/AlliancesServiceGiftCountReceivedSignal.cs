namespace Tarvenor.Model.Alliances;

/// The server counted the open and the expired gifts.
public sealed class AlliancesServiceGiftCountReceivedSignal : Signal<Resp.AllianceGiftCount>;
