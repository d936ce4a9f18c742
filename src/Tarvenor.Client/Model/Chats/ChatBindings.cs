/*
 * Registers the chat's model, services and spam validator through Single, and binds the report
 * signal to its command, which gets the line and the reason that the signal carries.
 */
namespace Tarvenor.Model.Chats;

/// <summary>The chat. Its screens bind what only they need.</summary>
public sealed class ChatBindings : IComponentMapping
{
    public void MapCommands(CommandBinder commands) => commands.Bind<ChatReportMessageSignal, ChatReportMessageCommand>();

    public void MapModels(Binder binder) => binder.Single<TvChatModel>();

    public void MapServices(Binder binder)
    {
        binder.Single<ISocketService, SocketService>();
        binder.Single<ITvChatService, TvChatService>();
        binder.Single<IChatBackendService, ChatBackendService>();
        binder.Single<TvChatNoSpamValidator>();
    }
}
