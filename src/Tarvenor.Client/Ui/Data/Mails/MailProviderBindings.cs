using Tarvenor.Frame;

namespace Tarvenor.Ui.Data.Mails;

/// Binds the data providers for mails.
public sealed class MailProviderBindings : IFeatureBindings
{
    public void MapServices(Binder binder)
    {
        // STAND-IN(mail): providers bound with `None` give empty answers.
        binder.None<IMailDataProvider>();
        binder.None<ISystemMessagesDataProvider>();
    }
}
