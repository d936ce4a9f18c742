namespace Tarvenor.Frame.StartupData;

/// The game definitions are there.
public sealed class ResponseStaticStartupDataReceivedSignal : Signal<Resp.StaticStartupDataWithHash>;
