namespace Tarvenor.Engine;

/// <summary>Modifies the mesh of the graphic on the same object each time it is built. Several modifiers run in component order.</summary>
public abstract class MeshModifier : Component
{
    protected abstract void Modify(VertexBuilder v);

    /// <summary>The graphic on the same object.</summary>
    protected Graphic? Graphic => Get<Graphic>();

    internal void Run(VertexBuilder v) => Modify(v);
    internal override void Attach() => Graphic?.MarkMeshDirty();
    internal override void Detach() => Graphic?.MarkMeshDirty();
}
