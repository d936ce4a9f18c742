namespace Tarvenor.Model.Reinforcements;

/// Troops that stand with allies.
public sealed class ReinforcementBindings : IComponentMapping
{
    public void MapServices(Binder binder) => binder.Single<IReinforcementsService, ReinforcementsService>();
}
