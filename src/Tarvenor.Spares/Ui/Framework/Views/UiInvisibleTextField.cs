namespace Tarvenor.Ui.Framework.Views;

/// A text that takes up space in a layout but draws nothing.
public sealed class UiInvisibleTextField : Text
{
    protected override void Build(VertexBuilder v) { }
}
