using Tarvenor.Ui.Widgets.Lists;

namespace Tarvenor.Ui.Screens.Forges;

/// <summary>A list of short texts.</summary>
public sealed class UiTextList : UiSimpleListBase<Text, string>
{
    protected override void SetValues(Text entry, string item) => entry.Value = item;
}
