namespace Tarvenor.Frame.ServerTime;

/// <summary>A second of the server's clock has passed.</summary>
public sealed class OneSecondPassedSignal : Signal;
