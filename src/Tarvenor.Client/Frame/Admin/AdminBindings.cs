namespace Tarvenor.Frame.Admin;

/// The service that sends developer commands.
public sealed class AdminBindings : IComponentMapping
{
    /// Shared, because the gateway routes answers to one service per name.
    public void MapServices(Binder binder) => binder.Single<IAdminService, AdminService>();
}
