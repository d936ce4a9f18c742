using Tarvenor.Frame.Devices;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Framework.Wording;

namespace Tarvenor.Ui.Framework.Boxes;

/// <summary>Opens web pages in the browser. Where none can be started, a box shows the address, so that the player can copy it.</summary>
public static class WebPages
{
    public static bool Open(string address)
    {
        if (Device.OpenWeb(address)) return true;
        if (!Device.IsWebAddress(address)) return false;
        UiView.MessageBox?.ShowInfo(UiTextTools.Localize("base.ui.no_browser_headline"), UiTextTools.Fill("base.ui.no_browser_message", address),
            UiTextTools.Localize("base.chat.menu_copy"), _ => Copy(address), localize: false);
        return true;
    }

    static bool Copy(string address)
    {
        Clipboard.CopyTextToClipboard(address);
        return true;
    }
}
