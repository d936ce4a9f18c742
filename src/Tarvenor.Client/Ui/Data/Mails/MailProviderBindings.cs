/*
 * Binds one provider for mails and one for system messages, each under its own interface so both
 * can be injected.
 */
using Tarvenor.Frame;

namespace Tarvenor.Ui.Data.Mails;

/// <summary>Binds the data providers for mails.</summary>
public sealed class MailProviderBindings : IFeatureBindings
{
    public void MapServices(Binder binder)
    {
        binder.Single<IMailDataProvider, MailDataProvider>();
        binder.Single<ISystemMessagesDataProvider, SystemMessagesDataProvider>();
    }
}
