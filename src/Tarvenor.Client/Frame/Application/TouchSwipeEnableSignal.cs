namespace Tarvenor.Frame.Application;

/// <summary>Lets swipes through or holds them back.</summary>
public sealed class TouchSwipeEnableSignal : Signal<bool>;
