namespace Tarvenor.Ui.Framework.Views;

/// <summary>A text that takes up space in a layout but draws nothing.</summary>
public sealed class UiInvisibleTextField : Text
{
    protected override void Build(VertexBuilder v) { }
}
