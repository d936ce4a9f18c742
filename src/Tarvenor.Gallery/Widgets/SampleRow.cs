using Tarvenor.Ui.Widgets.Lists;

namespace Tarvenor.Gallery.Widgets;

/// <summary>Shows its place in the list.</summary>
sealed class SampleRow : UiListEntry
{
    [Authored] public Text Caption;

    public void Show(string text) => Caption.Value = text;
}
