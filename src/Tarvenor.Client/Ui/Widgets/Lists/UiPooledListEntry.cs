namespace Tarvenor.Ui.Widgets.Lists;

/// A row of a `UiPooledList`. Subclasses show `GetEntryData(Index)` in `OnDataChanged`.
public class UiPooledListEntry<T> : UiListEntry where T : UiListEntryData
{
    /// Null if the row has no list, or the list has no record at the index.
    public T? GetEntryData(int index) => (T?)((UiPooledList?)List)?.GetEntry(index);
}
