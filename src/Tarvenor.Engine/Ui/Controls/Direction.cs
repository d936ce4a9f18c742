namespace Tarvenor.Engine;

/// The direction in which a control's value increases.
public enum Direction
{
    LeftToRight,
    RightToLeft,
    BottomToTop,
    TopToBottom,
}
