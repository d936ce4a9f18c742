namespace Tarvenor.Ui.Widgets.Lists;

/// <summary>A row of a `UiPooledList`. Subclasses show `GetEntryData(Index)` in `OnDataChanged`.</summary>
public class UiPooledListEntry<T> : UiListEntry where T : UiListEntryData
{
    /// <summary>Null if the row has no list, or the list has no record at the index.</summary>
    public T? GetEntryData(int index) => (T?)((UiPooledList?)List)?.GetEntry(index);
}
