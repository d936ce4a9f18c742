using Tarvenor.Ui.Framework.Wording;

namespace Tarvenor.Ui.Framework.Styles;

/// <summary>Localises a hint and adds the coloured prefix that all hints have.</summary>
public sealed class UiLocalizeHint : Component
{
    [Authored] public Text m_hintText;
    [Authored] public string m_localKey = "";

    protected override void OnWake() =>
        (m_hintText.RichText, m_hintText.Value) = (true, UiTextTools.AddHintPrefix(UiTextTools.Localize(m_localKey, useCache: false)));
}
