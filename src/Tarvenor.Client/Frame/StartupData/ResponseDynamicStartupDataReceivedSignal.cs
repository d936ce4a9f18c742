namespace Tarvenor.Frame.StartupData;

/// <summary>The player's state is there.</summary>
public sealed class ResponseDynamicStartupDataReceivedSignal : Signal<Resp.DynamicStartupData>;
