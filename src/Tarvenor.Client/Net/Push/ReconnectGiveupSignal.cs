namespace Tarvenor.Net.Push;

/// <summary>Raised when the push connection was lost and all attempts to reconnect have failed.</summary>
public sealed class ReconnectGiveupSignal : Signal<GiveUpState>;
