using Tarvenor.Frame.Locales;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Lists;

namespace Tarvenor.Ui.Widgets.Languages;

/// <summary>A language, under its own name. If its translation is incomplete, the entry says which language is shown instead.</summary>
public sealed class UiLanguageListEntry : UiListEntry
{
    [Authored] public Image m_image;
    [Authored] public Text m_text, m_note;

    public void Show(Locale language)
    {
        m_image.Sprite = Art.Icon($"language/{language}");
        m_text.Value = UiTextTools.Localize($"base.language.{language}");
        m_note.Value = TranslatedLocales.All.Contains(language) ? "" : UiTextTools.Localize("base.language.texts_in_english");
    }
}
