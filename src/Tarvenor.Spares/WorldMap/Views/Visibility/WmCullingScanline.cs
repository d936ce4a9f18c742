/*
 * Keeps a line y = slope * x + offset for each edge, so CalculateLineEquations must run after the
 * corners change and before GetY or GetX.
 */
namespace Tarvenor.WorldMap.Views;

/// <summary>All four edges of the view, for a camera that may be turned.</summary>
public sealed class WmCullingScanline : WmCullingBase
{
    /// <summary>
    /// The order is the index of the lines: edge n starts at corner n, and Top closes the ring from
    /// corner 3 to 0.
    /// </summary>
    public enum ViewPortEdge { Left, Bottom, Right, Top }

    readonly Vector2[] m_lineEquation = new Vector2[4];

    public override void CalculateLineEquations()
    {
        for (int edge = 0; edge < 4; edge++) m_lineEquation[edge] = LineThrough(m_visibleCorners[edge], m_visibleCorners[(edge + 1) % 4]);
    }

    public float GetY(float x, ViewPortEdge edge) => m_lineEquation[(int)edge].X * x + m_lineEquation[(int)edge].Y;
    /// <summary>
    /// Solves the same equation for x, so the edge needs a slope other than zero.
    /// </summary>
    public float GetX(float y, ViewPortEdge edge) => (y - m_lineEquation[(int)edge].Y) / m_lineEquation[(int)edge].X;
}
