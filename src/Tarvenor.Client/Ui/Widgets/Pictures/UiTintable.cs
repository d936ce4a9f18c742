namespace Tarvenor.Ui.Widgets.Pictures;

/// A picture in a colour that the game's data name.
public sealed class UiTintable : Component
{
    [Authored] public Image m_targetImage;
    /// For what is no colour.
    [Authored] public Color m_nonParsableColor = new(1, 0, 1);

    public void Set(Color color) => m_targetImage.Color = color;
    /// <param name="hexColor">As "#RRGGBB" or "#RRGGBBAA".</param>
    public void Set(string? hexColor) => Set(Color.TryHex(hexColor ?? "", out var color) ? color : m_nonParsableColor);
}
