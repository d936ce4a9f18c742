using Tarvenor.Core;

namespace Tarvenor.WorldMap.Marches.Ribbons;

/// <summary>The straight centre line of a ribbon, and how far its two borders lie beside it.</summary>
public sealed class LineData
{
    public const int LEFT = 0, RIGHT = 1;

    readonly Vector2[] m_normalVectors = new Vector2[2], m_vectorToBorderLine = new Vector2[2];

    public Line Line { get; private set; }
    public Vector2 StartPos => Line.StartPos;
    public Vector2 EndPos => Line.EndPos;
    public Vector2 Direction => Line.Direction;
    public LineType LineType => Line.LineType;

    /// <summary>Unit vectors to the left and to the right. They are zero for a line without length.</summary>
    public ReadOnlySpan<Vector2> NormalVectors => m_normalVectors;
    /// <summary>From the centre line to the left and to the right border.</summary>
    public ReadOnlySpan<Vector2> VectorToBorderLine => m_vectorToBorderLine;

    public void Initialize(Vector2 start, Vector2 end, float width)
    {
        Line = new(start, end);
        m_normalVectors[LEFT] = new(-Direction.Y, Direction.X);
        m_normalVectors[RIGHT] = new(Direction.Y, -Direction.X);
        for (int side = LEFT; side <= RIGHT; side++) m_vectorToBorderLine[side] = m_normalVectors[side] * width * 0.5f;
    }
}
