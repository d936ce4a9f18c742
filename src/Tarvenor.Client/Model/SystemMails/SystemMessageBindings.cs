/*
 * Connects the system mails: the signals for a list, a deletion and a new count each run their own
 * command. The list and delete commands write to the single SystemMessageModel that is bound here
 * with the service.
 */
namespace Tarvenor.Model.SystemMails;

/// <summary>Binds the mails of the game itself.</summary>
public sealed class SystemMessageBindings : IComponentMapping
{
    public void MapCommands(CommandBinder commands)
    {
        commands.Bind<SystemMessageServiceListResponseSignal, SystemMessageListReceivedCommand>();
        commands.Bind<SystemMessageServiceDeleteResponseSignal, SystemMessageDeletedCommand>();
        commands.Bind<SystemMessageServiceCountChangedSignal, SystemMessageUpdateCountCommand>();
    }

    public void MapModels(Binder binder) => binder.Single<SystemMessageModel>();
    public void MapServices(Binder binder) => binder.Single<ISystemMessageService, SystemMessageService>();
}
