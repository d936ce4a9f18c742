using Tarvenor.Ui.Framework.Wording;

namespace Tarvenor.Ui.Widgets.Buttons;

/// <summary>Opens a web page in the system's browser. Anything but an absolute http or https address is ignored.</summary>
public sealed class UiWeblinkButton : Component
{
    [Authored] public UiButton m_button;
    /// <summary>An address, or the text key of one.</summary>
    [Authored] public string m_urlLocaKey = "";

    protected override void OnFirstFrame() => m_button.SetClickCallback(OnClick);

    bool OnClick(UiButton button)
    {
        if (m_urlLocaKey == "") return false;
        bool isAddress = m_urlLocaKey.StartsWith("http", StringComparison.Ordinal);
        return Device.OpenWeb(isAddress ? m_urlLocaKey : UiTextTools.Localize(m_urlLocaKey, useCache: false));
    }
}
