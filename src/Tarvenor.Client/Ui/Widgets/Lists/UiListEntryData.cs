namespace Tarvenor.Ui.Widgets.Lists;

/// <summary>Base class for the record behind one row of a `UiPooledList`.</summary>
public class UiListEntryData;
