namespace Tarvenor.Engine;

/// <summary>An invisible graphic that stops the pointer.</summary>
public class EmptyGraphic : Graphic
{
    protected override void Build(VertexBuilder v) { }
}
