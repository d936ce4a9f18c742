namespace Tarvenor.Net.Push;

/// Raised when the push connection was lost and all attempts to reconnect have failed.
public sealed class ReconnectGiveupSignal : Signal<GiveUpState>;
