namespace Tarvenor.Frame.ServerTime;

/// A second of the server's clock has passed.
public sealed class OneSecondPassedSignal : Signal;
