using Tarvenor.Rules;
using Tarvenor.Ui.Framework.Wording;

namespace Tarvenor.Ui.Screens.Bookmarks;

/// <summary>Shows a bookmark's name and coordinates.</summary>
public sealed class UiBookmarkPreview : Component
{
    [Authored] public Text m_name, m_place;

    /// <summary>A coordinate that is no number shows as 0.</summary>
    public void Initialize(string name, string x, string y)
    {
        m_name.Value = ForeignText.Clean(name);
        m_place.Value = $"X {OrZero(x)}   Y {OrZero(y)}";
    }

    static string OrZero(string text) => UiTextTools.IsNumber(text) ? text : "0";
}
