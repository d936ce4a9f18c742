/*
 * Connects mails in both directions. Four signals carry the server's answers from MessageService
 * to commands.
 */
namespace Tarvenor.Model.Mails;

/// <summary>Binds mails between players.</summary>
public sealed class MessageBindings : IComponentMapping
{
    public void MapCommands(CommandBinder commands)
    {
        commands.Bind<MessageServiceListResponseSignal, MessageListReceivedCommand>();
        commands.Bind<MessageServiceResponseSignal, MessageReceivedCommand>();
        commands.Bind<MessageServiceDeleteResponseSignal, MessageDeletedCommand>();
        commands.Bind<MessageServiceCountChangedSignal, MessageUpdateCountCommand>();
        // Runs the other way: the signal starts a complaint, which goes through MailOrders to the
        // service.
        commands.Bind<MessageServiceReportMessageSignal, MessageReportUserCommand>();
    }

    /// <summary>
    /// MessageReceivedCommand also needs SystemMessageModel, which is not bound here.
    /// </summary>
    public void MapModels(Binder binder) => binder.Single<MessageModel>();

    public void MapServices(Binder binder)
    {
        binder.Single<IMessageService, MessageService>();
        binder.Single<MailOrders>();
    }
}
