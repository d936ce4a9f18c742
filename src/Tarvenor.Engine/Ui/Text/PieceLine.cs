namespace Tarvenor.Engine;

/// <summary>The range of pieces on one line.</summary>
struct PieceLine
{
    public int First, End;
    /// <summary>Without trailing spaces if the line was wrapped.</summary>
    public float Width;
    /// <summary>The largest font size in the line.</summary>
    public float FontSize;
}
