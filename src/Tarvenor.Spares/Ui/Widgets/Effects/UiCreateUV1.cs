namespace Tarvenor.Ui.Widgets.Effects;

/// <summary>Writes each vertex's place within the graphic into UV1: `m_min` at the top left, `m_max` at the bottom right.</summary>
public sealed class UiCreateUV1 : MeshModifier
{
    [Authored] public Vector2 m_min, m_max = Vector2.One;

    protected override void Modify(VertexBuilder v)
    {
        Graphic!.RequireChannels(VertexChannels.Uv1);
        var area = BoundsData.FromTopLeft(v.PositionBounds());
        for (int i = 0; i < v.Count; i++) v.Uv1[i] = m_min + area.Normalize(v.Positions[i].AsVector2()) * (m_max - m_min);
    }
}
