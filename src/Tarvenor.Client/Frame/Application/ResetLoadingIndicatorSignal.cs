namespace Tarvenor.Frame.Application;

/// <summary>Hides the loading indicator, whoever holds it.</summary>
public sealed class ResetLoadingIndicatorSignal : Signal;
