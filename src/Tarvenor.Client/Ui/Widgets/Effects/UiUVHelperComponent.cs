namespace Tarvenor.Ui.Widgets.Effects;

/// <summary>Passes two values to the shader in UV1, so that graphics with different values can share one material and one draw call.</summary>
public sealed class UiUVHelperComponent : MeshModifier
{
    [Authored] float m_x, m_y;

    public void SetValues(float x, float y)
    {
        m_x = x;
        m_y = y;
        SetDirty();
    }

    public void SetDirty() => Graphic?.MarkMeshDirty();

    protected override void Modify(VertexBuilder v)
    {
        Graphic!.RequireChannels(VertexChannels.Uv1);
        v.Uv1.AsSpan().Fill(new(m_x, m_y));
    }
}
