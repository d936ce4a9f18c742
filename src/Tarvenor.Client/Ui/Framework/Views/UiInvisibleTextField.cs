namespace Tarvenor.Ui.Framework.Views;

/// Takes the room of its words in a layout, and draws nothing.
public sealed class UiInvisibleTextField : Text
{
    protected override void Build(VertexBuilder v) { }
}
