/*
 * Registers one ThroneWarsModel and one TitleOrders, and binds no command to a signal.
 */
namespace Tarvenor.Model.ThroneWars;

/// <summary>The throne wars.</summary>
public sealed class ThroneWarsBindings : IComponentMapping
{
    public void MapModels(Binder binder) => binder.Single<ThroneWarsModel>();
    public void MapServices(Binder binder) => binder.Single<TitleOrders>();
}
