namespace Tarvenor.Frame.Admin;

/// <summary>The service that sends developer commands.</summary>
public sealed class AdminBindings : IComponentMapping
{
    /// <summary>Shared, because the gateway routes answers to one service per name.</summary>
    public void MapServices(Binder binder) => binder.Single<IAdminService, AdminService>();
}
