namespace Tarvenor.Engine;

/// A stretch of pieces that stands on one line.
struct PieceLine
{
    public int First, End;
    /// Without the blanks at its end, if the text was wrapped there.
    public float Width;
    /// Of its largest letters.
    public float FontSize;
}
