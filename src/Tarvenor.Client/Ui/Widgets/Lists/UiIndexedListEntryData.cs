namespace Tarvenor.Ui.Widgets.Lists;

/// <summary>A row record that refers to its data by an index.</summary>
public class UiIndexedListEntryData(int index) : UiListEntryData
{
    public readonly int m_index = index;
}
