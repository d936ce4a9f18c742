namespace Tarvenor.WorldMap.Views;

/// <summary>The edges of the camera's view on the ground, as lines z = slope × x + intercept.</summary>
public abstract class WmCullingBase
{
    /// <summary>Stands in for a difference of zero, which would give a slope that is infinite or cannot be divided by.</summary>
    const float LEAST_DIFFERENCE = 0.0001f;

    /// <summary>The ground under the screen's top left, bottom left, bottom right and top right corner. The caller rewrites the array in place.</summary>
    protected Vector3[] m_visibleCorners = new Vector3[4];

    public void SetVisibleCorners(Vector3[] corners)
    {
        m_visibleCorners = corners;
        CalculateLineEquations();
    }

    public abstract void CalculateLineEquations();

    /// <summary>Slope and intercept.</summary>
    protected static Vector2 LineThrough(Vector3 a, Vector3 b)
    {
        float slope = NotZero(b.Z - a.Z) / NotZero(b.X - a.X);
        return new(slope, a.Z - a.X * slope);
    }

    static float NotZero(float difference) => difference == 0 ? LEAST_DIFFERENCE : difference;
}
