namespace Tarvenor.Ui.Widgets.Effects;

/// <summary>Shows only a part of a graphic's texture region, or mirrors it. Call `SetDirty` after a change.</summary>
public sealed class UiUvModifier : MeshModifier
{
    /// <summary>The corners of the part, as fractions of the region.</summary>
    [Authored] public Vector2 m_min, m_max = Vector2.One;
    /// <summary>Mirrors the region along its diagonal.</summary>
    [Authored] public bool m_swapAxes;

    public Rect UvRect
    {
        set
        {
            m_min = value.Min;
            m_max = value.Max;
        }
    }

    public void SetDirty() => Graphic?.MarkMeshDirty();

    protected override void Modify(VertexBuilder v)
    {
        var picture = BoundsData.FromBottomLeft(VertexStreams.BoundsOf(v.Uv0.AsSpan()));
        foreach (ref var uv in v.Uv0.AsSpan())
        {
            var share = picture.Normalize(uv);
            if (m_swapAxes) share = new(share.Y, share.X);
            uv = picture.Denormalize(m_min + share * (m_max - m_min));
        }
    }
}
