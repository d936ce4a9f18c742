namespace Tarvenor.Ui.Widgets.Effects;

/// <summary>Bends a graphic along a circle whose centre lies `m_radius` below the pivot.</summary>
public sealed class UiVertexBending : MeshModifier
{
    [Authored] public float m_radius = 100;
    /// <summary>Radians per unit of x. 1 / radius keeps lengths along the arc; different values for x and y distort the circle.</summary>
    [Authored] public Vector2 m_angleScale = new(0.01f);
    /// <summary>Moves the graphic along the circle, in units of x.</summary>
    [Authored] public float m_angleOffset;
    [Authored] public Vector2 m_offset;

    protected override void Modify(VertexBuilder v)
    {
        foreach (ref var position in v.Positions.AsSpan())
        {
            var angles = (position.X + m_angleOffset) * m_angleScale;
            float radius = m_radius + position.Y;
            position.X = radius * MathF.Sin(angles.X) + m_offset.X;
            position.Y = radius * MathF.Cos(angles.Y) + m_offset.Y - m_radius;
        }
    }
}
