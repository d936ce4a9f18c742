using System.Collections;
using Tarvenor.Core;
using Tarvenor.Frame;
using Tarvenor.Frame.Logins;
using Tarvenor.Frame.Master;
using Tarvenor.Frame.Orders;
using Tarvenor.Frame.Prefs;
using Tarvenor.Frame.Support;
using Tarvenor.Ui.Framework.Boxes;
using Tarvenor.Ui.Framework.Views;

namespace Tarvenor.Ui.Hud.Supports;

/// <summary>Opens the support and privacy pages in the browser. The servers issue a personal address for each.</summary>
public sealed class UiSupportToolManager : UiView
{
    const float SECONDS_BETWEEN_LOOKS = 1;

    [Inject] public OrderSender Sender { get; set; }
    [Inject] public ISupportService SupportService { get; set; }
    [Inject] public IMasterService MasterService { get; set; }
    [Inject] public MasterServiceLinkResponseSignal MasterLinkReceived { get; set; }
    [Inject] public LoginModel LoginModel { get; set; }
    [Inject] public ITvPlayerPrefs TvPlayerPrefs { get; set; }

    /// <summary>Opens a page once the in-game screen exists. For links from notifications, only the host of the support pages is allowed.</summary>
    public static IEnumerator ShowSupportToolDelayed(string address)
    {
        while (SupportToolManager == null) yield return new WaitSeconds(SECONDS_BETWEEN_LOOKS);
        if (Uri.TryCreate(address, UriKind.Absolute, out var page) && Uri.TryCreate(ClientSettings.Current.SupportUrl, UriKind.Absolute, out var support)
            && page.Authority == support.Authority) OpenSupportTool(address);
    }

    /// <summary>Before the login, the address comes from the master server.</summary>
    public void OpenSupportPage()
    {
        if (LoginModel.IsLoggedIn)
        {
            Open(static session => session.link);
            return;
        }
        MasterLinkReceived.AddOnce(OnMasterLink);
        MasterService.SupportLink(TvPlayerPrefs.UserName, TvPlayerPrefs.EncodedPassword);
    }

    /// <summary>Not available before the login.</summary>
    public void OpenPrivacyPage()
    {
        if (LoginModel.IsLoggedIn) Open(static session => Utility.GetInlineUrl(session.privacyManagement));
    }

    public static void OpenSupportTool(string? address)
    {
        if (!string.IsNullOrEmpty(address)) WebPages.Open(address);
    }

    protected override void PreDestruct() => MasterLinkReceived.RemoveListener(OnMasterLink);

    static void OnMasterLink(MasterSupportLinkResponse response) => OpenSupportTool(response.link);

    void Open(Func<Resp.SupportSession, string?> address) => Sender.Send<Resp.SupportSession>(
        new("support link"), SupportService, () => SupportService.Link(), session => OpenSupportTool(session == null ? null : address(session)),
        MessageBoxTools.ShowNoAnswer);
}
