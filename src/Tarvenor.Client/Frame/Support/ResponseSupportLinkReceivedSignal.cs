namespace Tarvenor.Frame.Support;

/// Raised with the addresses of the player's support pages.
public sealed class ResponseSupportLinkReceivedSignal : Signal<Resp.SupportSession>;
