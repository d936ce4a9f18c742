namespace Tarvenor.Ui.Hud.Swipes;

/// The player swiped over the screen.
public sealed class TouchSwipeSignal : Signal<SwipeDirection>;
