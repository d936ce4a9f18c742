namespace Tarvenor.Engine;

/// <summary>Draws a sprite in the object's XY plane, centred on its position.</summary>
public sealed class SpriteRenderer : Renderer
{
    static Material? s_default;

    [field: Authored] public Sprite? Sprite { get => field.OrNone(); set; }
    [field: Authored] public Color Color { get; set; } = Color.White;

    public override Bounds Bounds => Sprite is { } sprite ? sprite.Mesh.Bounds.Transformed(Transform.World) : new(Transform.Position, default);

    internal override void AddTo(DrawList list, Vector3 eye)
    {
        if (Sprite is not { } sprite) return;
        SharedMaterial ??= s_default ??= new(Shader.Find("World/Sprite"));
        var material = Material!;           // a copy of its own, because the texture differs between sprites
        material.MainTexture = sprite.Texture;
        ulong key = DrawKey.Of(material, sprite.Mesh, 0, SortingOrder, Vector3.Distance(eye, Transform.Position));
        list.Add(sprite.Mesh, 0, material, new(Color, Transform.World), key);
    }

    internal override void AddShadowTo(DrawList list) { }
}
