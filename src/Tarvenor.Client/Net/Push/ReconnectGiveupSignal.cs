namespace Tarvenor.Net.Push;

/// The push connection was lost and did not come back after several tries.
public sealed class ReconnectGiveupSignal : Signal<GiveUpState>;
