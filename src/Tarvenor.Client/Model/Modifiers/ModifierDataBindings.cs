namespace Tarvenor.Model.Modifiers;

/// Bonuses and penalties.
public sealed class ModifierDataBindings : IComponentMapping
{
    public void MapModels(Binder binder) => binder.Single<ModifierDataModel>();
    public void MapServices(Binder binder) => binder.Single<IModifierDataService, ModifierDataService>();
}
