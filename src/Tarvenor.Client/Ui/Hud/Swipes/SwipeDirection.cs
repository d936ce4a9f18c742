namespace Tarvenor.Ui.Hud.Swipes;

/// Where the finger went.
public enum SwipeDirection
{
    Left = 0,
    Right = 1,
}
