using Tarvenor.Ui.Widgets.Effects;

namespace Tarvenor.Ui.Widgets.VertexData;

/// Base class for graphics that stretch a mesh over their rectangle and texture it with a sprite.
/// Call `MarkMeshDirty` after changing a field.
public abstract class SpriteMeshGraphic : Graphic
{
    /// Nothing is drawn without it.
    [Authored] public Sprite? m_Sprite;
    [Authored] public Mesh? m_overrideWithMesh;
    /// Applied within the sprite's rectangle in its atlas.
    [Authored] public Vector2 m_UV0_Scale = Vector2.One, m_UV0_Offset;

    public override Texture? MainTexture => m_Sprite.OrNone()?.Texture;

    protected static BoundsData BoundsOf(Mesh mesh) => new(mesh.Bounds.Min.AsVector2(), mesh.Bounds.Size.AsVector2());
}
