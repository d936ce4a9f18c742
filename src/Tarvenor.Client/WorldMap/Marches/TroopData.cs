using Tarvenor.WorldMap.Entities;

namespace Tarvenor.WorldMap.Marches;

/// <summary>One figure of a column.</summary>
/// <param name="offset">From the column's point: to the right, and ahead.</param>
sealed class TroopData(IMarchTroopUnit unit, Vector2 offset)
{
    public readonly IMarchTroopUnit m_unit = unit;
    public readonly Vector2 m_offset = offset;
    /// <summary>False once the figure has entered the target.</summary>
    public bool m_visible = true;
    /// <summary>Where the figure stands around the target that it fights: radians clockwise from +z, and tiles from the middle.</summary>
    public float m_angle, m_radius;
    /// <summary>The angle at which it is going to fight.</summary>
    public float m_placeOnCircle;
}
