namespace Tarvenor.Ui.Widgets.Pictures;

/// <summary>Tints an image with a colour from the game data.</summary>
public sealed class UiTintable : Component
{
    [Authored] public Image m_targetImage;
    /// <summary>Used if the text is not a colour.</summary>
    [Authored] public Color m_nonParsableColor = new(1, 0, 1);

    public void Set(Color color) => m_targetImage.Color = color;
    /// <param name="hexColor">As "#RRGGBB" or "#RRGGBBAA".</param>
    public void Set(string? hexColor) => Set(Color.TryHex(hexColor ?? "", out var color) ? color : m_nonParsableColor);
}
