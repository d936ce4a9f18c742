using Tarvenor.Ui.Widgets.Effects;

namespace Tarvenor.Ui.Widgets.VertexData;

/// <summary>Base class for graphics that stretch a mesh over their rectangle and texture it with a sprite.
/// Call `MarkMeshDirty` after changing a field.</summary>
public abstract class SpriteMeshGraphic : Graphic
{
    /// <summary>Nothing is drawn without it.</summary>
    [Authored] public Sprite? m_Sprite;
    [Authored] public Mesh? m_overrideWithMesh;
    /// <summary>Applied within the sprite's rectangle in its atlas.</summary>
    [Authored] public Vector2 m_UV0_Scale = Vector2.One, m_UV0_Offset;

    public override Texture? MainTexture => m_Sprite.OrNone()?.Texture;

    protected static BoundsData BoundsOf(Mesh mesh) => new(mesh.Bounds.Min.AsVector2(), mesh.Bounds.Size.AsVector2());
}
