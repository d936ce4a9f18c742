namespace Tarvenor.Engine;

/// An invisible graphic that stops the pointer.
public class EmptyGraphic : Graphic
{
    protected override void Build(VertexBuilder v) { }
}
