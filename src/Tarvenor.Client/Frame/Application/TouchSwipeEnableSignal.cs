namespace Tarvenor.Frame.Application;

/// Lets swipes through or holds them back.
public sealed class TouchSwipeEnableSignal : Signal<bool>;
