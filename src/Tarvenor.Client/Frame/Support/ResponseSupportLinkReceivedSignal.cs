using Tarvenor.Injection;

namespace Tarvenor.Frame.Support;

/// The server has told the addresses of the player's support pages.
public sealed class ResponseSupportLinkReceivedSignal : Signal<Resp.SupportSession>;
