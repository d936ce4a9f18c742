namespace Tarvenor.Ui.Widgets.Lists;

/// Base class for the record behind one row of a `UiPooledList`.
public class UiListEntryData;
