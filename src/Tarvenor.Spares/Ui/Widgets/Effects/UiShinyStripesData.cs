namespace Tarvenor.Ui.Widgets.Effects;

/// <summary>Writes the corners' coordinates within a single quad into UV1, for the shader "Ui/Shine" with its keyword STRIPES.</summary>
public sealed class UiShinyStripesData : MeshModifier
{
    protected override void Modify(VertexBuilder v)
    {
        if (v.Count != 4) return;
        Graphic!.RequireChannels(VertexChannels.Uv1);
        VertexHelperEx.UnitQuad.CopyTo(v.Uv1.AsSpan());
    }
}
