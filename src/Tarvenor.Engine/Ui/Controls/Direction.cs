namespace Tarvenor.Engine;

/// Where the values of a control grow to.
public enum Direction
{
    LeftToRight,
    RightToLeft,
    BottomToTop,
    TopToBottom,
}
