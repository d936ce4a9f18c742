/*
 * Holds one line for each side edge, recalculated whenever SetVisibleCorners runs, and solves it
 * for x or y.
 */
namespace Tarvenor.WorldMap.Views;

/// <summary>The left and right edge of a view that looks north, and so is symmetric.</summary>
public sealed class WmCullingScanlineNoRotation : WmCullingBase
{
    public enum ViewPortEdge { Left, Right }

    readonly Vector2[] m_lineEquation = new Vector2[2];

    public override void CalculateLineEquations()
    {
        var left = LineThrough(m_visibleCorners[0], m_visibleCorners[1]);
        var topRight = m_visibleCorners[3];
        m_lineEquation[(int)ViewPortEdge.Left] = left;
        // Mirrors the left slope and puts the line through the top right corner. With a left slope
        // of -2 and that corner at x 10, z 20, the slope is 2 and the intercept 20 + 10 × -2 = 0,
        // so GetX(20) gives 10.
        m_lineEquation[(int)ViewPortEdge.Right] = new(-left.X, topRight.Z + topRight.X * left.X);
    }

    public float GetY(float x, ViewPortEdge edge) => m_lineEquation[(int)edge].X * x + m_lineEquation[(int)edge].Y;
    public float GetX(float y, ViewPortEdge edge) => (y - m_lineEquation[(int)edge].Y) / m_lineEquation[(int)edge].X;
}
