namespace Tarvenor.Ui.Widgets.Filters;

/// <summary>Called with the position of the option that the player picked.</summary>
public delegate void OnEntrySelected(int index);

/// <summary>The title and options of a filter popup.</summary>
public readonly record struct FilterViewModel(string Title, FilterEntryViewModel[] Entries, OnEntrySelected? OnEntrySelectedCallback);
