namespace Tarvenor.Frame.StartupData;

/// The player's state is there.
public sealed class ResponseDynamicStartupDataReceivedSignal : Signal<Resp.DynamicStartupData>;
