namespace Tarvenor.Ui.Widgets.Effects;

/// <summary>How one troop's portrait is framed.</summary>
public sealed class PositionOffsetByTroopType
{
    public UiTroopId m_troopId;
    public Vector2 m_offset;
    public float m_scale = 1;
}
