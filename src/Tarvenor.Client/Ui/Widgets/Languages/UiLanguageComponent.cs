using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Wording;

namespace Tarvenor.Ui.Widgets.Languages;

/// <summary>Shows the flag of a language, and optionally its name.</summary>
public sealed class UiLanguageComponent : Component
{
    [Authored] public Image m_image;
    [Authored] public Text? m_text;

    string m_currentLanguage = "";

    /// <param name="id">One of `AllianceLanguages`. Unknown ids are ignored.</param>
    /// <returns>Whether the display has changed.</returns>
    public bool SetLanguage(string id)
    {
        if (id == m_currentLanguage || !AllianceLanguages.All.Contains(id)) return false;
        m_currentLanguage = id;
        m_image.Sprite = Art.Icon($"language/{id}");
        m_text?.Value = UiTextTools.Localize($"base.language.{id}");
        return true;
    }
}
