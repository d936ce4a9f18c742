using Tarvenor.Frame;

namespace Tarvenor.Ui.Screens.Mails;

/// <summary>All mailbox screens share the requests; each list has a selection of its own.</summary>
public sealed class MailScreenBindings : IFeatureBindings
{
    public void MapModels(Binder binder)
    {
        binder.Single<MailboxRequests>();
        binder.Single<UnsentMail>();
        binder.Each<MailSelection>();
    }
}
