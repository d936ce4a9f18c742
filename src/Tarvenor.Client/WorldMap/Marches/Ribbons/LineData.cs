using Tarvenor.Core;

namespace Tarvenor.WorldMap.Marches.Ribbons;

/// The straight centre line of a ribbon, and how far its two borders lie beside it.
public sealed class LineData
{
    public const int LEFT = 0, RIGHT = 1;

    readonly Vector2[] m_normalVectors = new Vector2[2], m_vectorToBorderLine = new Vector2[2];

    public Line Line { get; private set; }
    public Vector2 StartPos => Line.StartPos;
    public Vector2 EndPos => Line.EndPos;
    public Vector2 Direction => Line.Direction;
    public LineType LineType => Line.LineType;

    /// Unit vectors to the left and to the right. They are zero for a line without length.
    public ReadOnlySpan<Vector2> NormalVectors => m_normalVectors;
    /// From the centre line to the left and to the right border.
    public ReadOnlySpan<Vector2> VectorToBorderLine => m_vectorToBorderLine;

    public void Initialize(Vector2 start, Vector2 end, float width)
    {
        Line = new(start, end);
        m_normalVectors[LEFT] = new(-Direction.Y, Direction.X);
        m_normalVectors[RIGHT] = new(Direction.Y, -Direction.X);
        for (int side = LEFT; side <= RIGHT; side++) m_vectorToBorderLine[side] = m_normalVectors[side] * width * 0.5f;
    }
}
