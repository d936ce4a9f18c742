using Tarvenor.Frame.Orders;

namespace Tarvenor.Frame.Support;

/// Opens the support and privacy pages in the browser, at the personal addresses that the server issues.
public sealed class SupportPages
{
    [Inject] public OrderSender Sender { get; set; }
    [Inject] public ISupportService Service { get; set; }

    public void OpenSupportPage() => Open(static session => session.link);
    public void OpenPrivacyPage() => Open(static session => session.privacyManagement);

    /// For links that come with notifications: they may lead to the support's own host only.
    public static void OpenLinkedPage(string address)
    {
        if (Uri.TryCreate(address, UriKind.Absolute, out var page) && Uri.TryCreate(ClientSettings.Current.SupportUrl, UriKind.Absolute, out var support)
            && page.Authority == support.Authority) Device.OpenWeb(address);
    }

    void Open(Func<Resp.SupportSession, string> address) => Sender.Send<Resp.SupportSession>(new("support link"), Service, () => Service.Link(), session =>
    {
        if (session != null) Device.OpenWeb(address(session));
    });
}
