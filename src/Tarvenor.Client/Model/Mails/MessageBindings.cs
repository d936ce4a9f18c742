namespace Tarvenor.Model.Mails;

/// Mails between players.
public sealed class MessageBindings : IComponentMapping
{
    public void MapModels(Binder binder) => binder.Single<MessageModel>();
    public void MapServices(Binder binder) => binder.Single<IMessageService, MessageService>();
}
