namespace Tarvenor.Ui.Widgets.Filters;

/// Called with the position of the option that the player picked.
public delegate void OnEntrySelected(int index);

/// The title and options of a filter popup.
public readonly record struct FilterViewModel(string Title, FilterEntryViewModel[] Entries, OnEntrySelected? OnEntrySelectedCallback);
