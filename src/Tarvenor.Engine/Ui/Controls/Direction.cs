namespace Tarvenor.Engine;

/// <summary>The direction in which a control's value increases.</summary>
public enum Direction
{
    LeftToRight,
    RightToLeft,
    BottomToTop,
    TopToBottom,
}
