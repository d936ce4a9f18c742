namespace Tarvenor.Engine;

/// The range of pieces on one line.
struct PieceLine
{
    public int First, End;
    /// Without trailing spaces if the line was wrapped.
    public float Width;
    /// The largest font size in the line.
    public float FontSize;
}
