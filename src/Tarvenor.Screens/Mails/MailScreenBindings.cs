using Tarvenor.Frame;

namespace Tarvenor.Ui.Screens.Mails;

/// All mailbox screens share the requests; each list has a selection of its own.
public sealed class MailScreenBindings : IFeatureBindings
{
    public void MapModels(Binder binder)
    {
        binder.Single<MailboxRequests>();
        binder.Each<MailSelection>();
    }
}
