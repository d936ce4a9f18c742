namespace Tarvenor.Model.SystemMails;

/// Mails of the system.
public sealed class SystemMessageBindings : IComponentMapping
{
    public void MapServices(Binder binder) => binder.Single<ISystemMessageService, SystemMessageService>();
}
