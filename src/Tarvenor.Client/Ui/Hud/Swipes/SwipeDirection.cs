namespace Tarvenor.Ui.Hud.Swipes;

/// <summary>The direction of a swipe.</summary>
public enum SwipeDirection
{
    Left = 0,
    Right = 1,
}
