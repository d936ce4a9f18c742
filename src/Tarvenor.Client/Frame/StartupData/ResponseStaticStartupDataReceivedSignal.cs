namespace Tarvenor.Frame.StartupData;

/// <summary>The game definitions are there.</summary>
public sealed class ResponseStaticStartupDataReceivedSignal : Signal<Resp.StaticStartupDataWithHash>;
