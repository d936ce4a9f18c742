namespace Tarvenor.Core;

/// <summary>A straight way from one point to another.</summary>
public readonly struct Line
{
    public Line(Vector2 start, Vector2 end)
    {
        StartPos = start;
        EndPos = end;
        LineType = LineType.Point;
        var way = end - start;
        if (Maths.SamePoint(start, end)) return;
        Dx = way.X;
        Dy = way.Y;
        Length = way.Length();
        Direction = way / Length;
        LineType = Maths.Approximately(start.X, end.X) ? LineType.Vertial : Maths.Approximately(start.Y, end.Y) ? LineType.Horizontal : LineType.Sloped;
        if (LineType == LineType.Sloped) (Ddx, Ddy) = (Dx / Dy, Dy / Dx);
    }

    public Vector2 StartPos { get; }
    public Vector2 EndPos { get; }
    public float Dx { get; }
    public float Dy { get; }
    /// <summary>Steps to the side for each step up, only where the line slopes.</summary>
    public float Ddx { get; }
    /// <summary>Steps up for each step to the side.</summary>
    public float Ddy { get; }
    public Vector2 Direction { get; }
    public float Length { get; }
    public LineType LineType { get; }
}
