namespace Tarvenor.Frame.Application;

/// <summary>Shows or hides the loading indicator for one holder.</summary>
public sealed class ShowLoadingIndicatorSignal : Signal<bool, IndicatorHandleType>;
