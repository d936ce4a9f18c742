using Tarvenor.Frame.Locales;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Lists;

namespace Tarvenor.Ui.Widgets.Languages;

/// A language by its own name. One that is not translated far enough says what the player will read.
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
