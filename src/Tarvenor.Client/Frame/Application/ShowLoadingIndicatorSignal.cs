namespace Tarvenor.Frame.Application;

/// Shows or hides the loading indicator for one holder.
public sealed class ShowLoadingIndicatorSignal : Signal<bool, IndicatorHandleType>;
