using Tarvenor.WorldMap.Entities;

namespace Tarvenor.WorldMap.Marches;

/// One figure of a column.
/// <param name="offset">From the column's point: to the right, and ahead.</param>
sealed class TroopData(IMarchTroopUnit unit, Vector2 offset)
{
    public readonly IMarchTroopUnit m_unit = unit;
    public readonly Vector2 m_offset = offset;
    /// False once the figure has entered the target.
    public bool m_visible = true;
    /// Where the figure stands around the target that it fights: radians clockwise from +z, and tiles from the middle.
    public float m_angle, m_radius;
    /// The angle at which it is going to fight.
    public float m_placeOnCircle;
}
