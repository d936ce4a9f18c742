namespace Tarvenor.Ui.Widgets.Effects;

/// <summary>How one guardian's portrait is framed.</summary>
public sealed class PositionOffsetByGuardian
{
    public GuardianName m_guardianName;
    public Vector2 m_offset;
    public float m_scale = 1;
}
