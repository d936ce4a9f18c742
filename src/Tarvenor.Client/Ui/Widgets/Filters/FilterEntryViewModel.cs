/*
 * Holds the text, selection mark and optional tinted icon of one option, as `UiFilterEntry`
 * displays them.
 */
namespace Tarvenor.Ui.Widgets.Filters;

/// <summary>One option of a filter popup.</summary>
public readonly record struct FilterEntryViewModel(string Text, bool IsSelected)
{
    public FilterEntryViewModel(string text, bool isSelected, Sprite? icon) : this(text, isSelected, icon, Color.White) { }

    public FilterEntryViewModel(string text, bool isSelected, Sprite? icon, Color tintColor) : this(text, isSelected)
    {
        // Depends on the constructor, not on the sprite: a null icon still leaves the image shown.
        ShowIcon = true;
        Icon = icon;
        TintColor = tintColor;
    }

    public bool ShowIcon { get; }
    public Sprite? Icon { get; }
    public Color TintColor { get; }
}
