namespace Tarvenor.Model.Alliances;

/// <summary>The server counted the open and the expired gifts.</summary>
public sealed class AlliancesServiceGiftCountReceivedSignal : Signal<Resp.AllianceGiftCount>;
