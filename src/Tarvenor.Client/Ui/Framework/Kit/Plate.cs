namespace Tarvenor.Ui.Framework.Kit;

/// <summary>Draws a `Look` as one mesh, however many layers it has.</summary>
public sealed class Plate : Graphic
{
    [field: Authored] public Look? Look { get; set => Change(ref field, value); }

    public override Texture? MainTexture => Look is { Layers: [var first, ..] } ? Art.Of(first.Shape)?.Texture : null;

    protected override void Build(VertexBuilder v)
    {
        if (Look == null) return;
        foreach (ref readonly var layer in Look.Layers)
            if (Art.Of(layer.Shape) is { } sprite) PlateMesh.Add(v, Area, layer, sprite, Color);
    }
}
