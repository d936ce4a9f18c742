using Tarvenor.Frame.Devices;
using Tarvenor.Ui.Framework.Pictures;
using Tarvenor.Ui.Framework.Wording;

namespace Tarvenor.Ui.Screens.Payments;

/// <summary>Splits a name into two lines: as many whole words as fit in large letters, and the rest in small ones below.</summary>
public sealed class UiPaymentAnkhDealsTextFormatter : Component
{
    [Authored] public Text m_bigText, m_smallText;

    int m_priceCategory;
    string m_locaKey = "";

    public void SetText(int priceCategory, string key)
    {
        (m_priceCategory, m_locaKey) = (priceCategory, key);
        UpdateText();
    }

    /// <param name="fittingChars">How many letters of the text fit in the large line.</param>
    public static (string Big, string Small) SplitString(string text, int fittingChars)
    {
        if (fittingChars >= text.Length) return (text, "");
        int space = fittingChars < 1 ? -1 : text.LastIndexOf(' ', fittingChars - 1);
        return space < 0 ? ("", text) : (text[..space], text[(space + 1)..]);
    }

    /// <summary>The split depends on the width, which is only known after the layout and changes with the window.</summary>
    protected override void OnRectChanged() => UpdateText();

    void UpdateText()
    {
        var size = SceneObject.Rect!.Size;
        if (m_locaKey == "" || size.X <= 0) return;
        string text = UiTextTools.Localize(m_locaKey).ToUpper(VexelCultureInfo.CurrentCulture);
        var settings = m_bigText.Settings(size) with { Wrap = false, BestFit = false, Overflow = TextOverflow.Cut };
        var (big, small) = SplitString(text, Texts.Measure(text, settings).VisibleCount);
        Show(m_bigText, big, UiGfx.GetPriceRangeColorLineA(m_priceCategory));
        Show(m_smallText, small, UiGfx.GetPriceRangeColorLineB(m_priceCategory));
    }

    static void Show(Text line, string text, Color color)
    {
        (line.Value, line.Color) = (text, color);
        line.SceneObject.SetActive(text != "");
    }
}
