namespace Tarvenor.Ui.Widgets.Pictures;

/// Can stop drawing while it keeps its place and texture.
public sealed class DeactivatableRawImage : RawImage
{
    bool m_isActive = true;

    public void SetActive(bool active)
    {
        m_isActive = active;
        MarkMeshDirty();
    }

    protected override void Build(VertexBuilder v)
    {
        if (m_isActive) base.Build(v);
    }
}
