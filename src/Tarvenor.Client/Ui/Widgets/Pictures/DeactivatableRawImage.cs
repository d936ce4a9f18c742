namespace Tarvenor.Ui.Widgets.Pictures;

/// <summary>A raw image that can stop drawing while it keeps its layout and texture.</summary>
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
