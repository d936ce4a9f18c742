namespace Tarvenor.WorldMap.Views;

/// <summary>Tests single points against the four edges of the view.</summary>
public sealed class WmCullingLeftRightTest : WmCullingBase
{
    public const float SQRT_2 = 1.4142135f;

    /// <summary>For each corner, the unit vector along the edge from it to the corner before.</summary>
    readonly Vector2[] m_directions = new Vector2[4];

    public override void CalculateLineEquations()
    {
        for (int i = 0; i < 4; i++)
        {
            var edge = m_visibleCorners[Before(i)] - m_visibleCorners[i];
            m_directions[i] = edge.X == 0 && edge.Z == 0 ? Vector2.Zero : Vector2.Normalize(new(edge.X, edge.Z));
        }
    }

    /// <summary>A tile counts as visible up to one diagonal outside the view.</summary>
    public bool IsVisible(int x, int y) => IsVisible(x, y, SQRT_2);

    public bool IsVisible(float x, float y, float maxDistance)
    {
        for (int i = 0; i < 4; i++)
            if (IsLeft(i, Before(i), x, y) && GetDistance(i, x, y) > maxDistance) return false;
        return true;
    }

    /// <summary>True if the point lies left of the line from one corner to another.</summary>
    public bool IsLeft(int from, int to, float x, float y)
    {
        Vector3 a = m_visibleCorners[from], b = m_visibleCorners[to];
        return (b.X - a.X) * (y - a.Z) - (b.Z - a.Z) * (x - a.X) > 0;
    }

    /// <summary>The distance to the line through a corner and the corner before it.</summary>
    public float GetDistance(int corner, float x, float y) =>
        MathF.Abs(m_directions[corner].X * (y - m_visibleCorners[corner].Z) - m_directions[corner].Y * (x - m_visibleCorners[corner].X));

    static int Before(int corner) => (corner + 3) % 4;
}
