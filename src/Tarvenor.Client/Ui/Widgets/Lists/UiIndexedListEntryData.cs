namespace Tarvenor.Ui.Widgets.Lists;

/// A row record that refers to its data by an index.
public class UiIndexedListEntryData(int index) : UiListEntryData
{
    public readonly int m_index = index;
}
