namespace Tarvenor.Ui.Hud.Swipes;

/// The direction of a swipe.
public enum SwipeDirection
{
    Left = 0,
    Right = 1,
}
