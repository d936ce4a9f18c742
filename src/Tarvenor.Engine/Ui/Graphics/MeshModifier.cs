namespace Tarvenor.Engine;

/// Changes what the graphic beside it draws, each time it is built. Several work in the order of the components.
public abstract class MeshModifier : Component
{
    protected abstract void Modify(VertexBuilder v);

    /// The graphic on the same object.
    protected Graphic? Graphic => Get<Graphic>();

    internal void Run(VertexBuilder v) => Modify(v);
    internal override void Attach() => Graphic?.MarkMeshDirty();
    internal override void Detach() => Graphic?.MarkMeshDirty();
}
