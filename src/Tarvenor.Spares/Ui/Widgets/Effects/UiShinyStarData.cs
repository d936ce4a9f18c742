namespace Tarvenor.Ui.Widgets.Effects;

/// <summary>Gives a single quad a seed of its own in UV1, so that stars drawn with the shader "Ui/Shine" twinkle out of step.</summary>
public sealed class UiShinyStarData : MeshModifier
{
    const float ID_RANGE = 128;

    float m_uniqueId;

    protected override void OnFirstFrame()
    {
        m_uniqueId = Rng.Shared.Range(0, ID_RANGE);
        Graphic?.MarkMeshDirty();
    }

    protected override void Modify(VertexBuilder v)
    {
        if (v.Count != 4 || !AllEqual(v.Uv1.AsSpan())) return;
        Graphic!.RequireChannels(VertexChannels.Uv1);
        if (AllEqual(v.Uv0.AsSpan())) VertexHelperEx.UnitQuad.CopyTo(v.Uv0.AsSpan());
        v.Uv1.AsSpan().Fill(new(v.Positions[0].X + v.Positions[1].Y + v.Positions[2].X + m_uniqueId, 0));
    }

    static bool AllEqual(ReadOnlySpan<Vector2> uvs) => !uvs.ContainsAnyExcept(uvs[0]);
}
