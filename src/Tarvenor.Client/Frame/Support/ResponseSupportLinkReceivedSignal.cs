namespace Tarvenor.Frame.Support;

/// <summary>Raised with the addresses of the player's support pages.</summary>
public sealed class ResponseSupportLinkReceivedSignal : Signal<Resp.SupportSession>;
