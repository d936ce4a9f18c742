namespace Tarvenor.Ui.Widgets.Effects;

/// <summary>Enlarges the quad of each glyph by a margin, in which the material `Art.Glow` draws a glow.</summary>
public sealed class MeshModTextGlow : MeshModifier
{
    const VertexChannels CHANNELS = VertexChannels.Uv1 | VertexChannels.Uv2 | VertexChannels.Uv3 | VertexChannels.Normal | VertexChannels.Tangent;

    /// <summary>The width of the glow, in the units of the text. Call `NotifyDirty` after changing these fields.</summary>
    [Authored] public float m_size = 3;
    [Authored] public Color m_glowColor = Color.White;

    public void NotifyDirty() => Graphic?.MarkMeshDirty();

    protected override void Modify(VertexBuilder v)
    {
        if (m_size <= 0 || Graphic?.Canvas is not { } canvas) return;
        canvas.ExtraChannels |= CHANNELS;
        for (int first = 0; first + 4 <= v.Count; first += 4) Widen(v, first);
    }

    /// <summary>Glyphs are upright: their first corner is the lower left one, their third the upper right one.</summary>
    void Widen(VertexBuilder v, int first)
    {
        UiVertex low = v[first], high = v[first + 2];
        Vector2 centre = ((low.Position + high.Position) / 2).AsVector2(), uvPerUnit = (high.Uv0 - low.Uv0) / (high.Position - low.Position).AsVector2();
        for (int i = first; i < first + 4; i++)
        {
            var corner = v[i];
            var outwards = new Vector2(corner.Position.X > centre.X ? m_size : -m_size, corner.Position.Y > centre.Y ? m_size : -m_size);
            corner.Position += new Vector3(outwards, 0);
            corner.Uv0 += outwards * uvPerUnit;
            corner.Uv1 = Vector2.Abs(uvPerUnit * m_size);
            corner.Uv2 = Vector2.Min(low.Uv0, high.Uv0);
            corner.Uv3 = Vector2.Max(low.Uv0, high.Uv0);
            (corner.Normal, corner.Tangent) = (new(m_glowColor.R, m_glowColor.G, m_glowColor.B), new(1, 1, 1, m_glowColor.A));
            v[i] = corner;
        }
    }
}
