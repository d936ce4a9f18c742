namespace Tarvenor.Engine;

/// Takes the pointer and draws nothing.
public class EmptyGraphic : Graphic
{
    protected override void Build(VertexBuilder v) { }
}
