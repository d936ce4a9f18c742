namespace Tarvenor.Frame.Application;

/// Hides the loading indicator, whoever holds it.
public sealed class ResetLoadingIndicatorSignal : Signal;
