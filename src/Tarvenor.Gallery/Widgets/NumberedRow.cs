using Tarvenor.Ui.Widgets.Lists;

namespace Tarvenor.Gallery.Widgets;

/// <summary>A row of the gallery's pooled list. Its record carries the caption, so that scrolling allocates nothing.</summary>
public sealed class NumberedRow : UiPooledListEntry<NumberedRow.Record>
{
    public sealed class Record(string caption) : UiListEntryData
    {
        public string Caption => caption;
    }

    [Authored] public Text m_caption;

    protected override void OnDataChanged() => m_caption.Value = GetEntryData(Index)!.Caption;
}
