namespace Tarvenor.Ui.Hud.Swipes;

/// <summary>The player swiped over the screen.</summary>
public sealed class TouchSwipeSignal : Signal<SwipeDirection>;
