/*
 * Ties two signals, one for a single modifier and one for a list, each to its own command, and
 * registers the model and the service.
 */
namespace Tarvenor.Model.Modifiers;

/// <summary>Bonuses and penalties.</summary>
public sealed class ModifierDataBindings : IComponentMapping
{
    public void MapCommands(CommandBinder commands)
    {
        commands.Bind<ModifierDataServiceChangedSingleSignal, ModifierDataModelUpdateCommand>();
        commands.Bind<ModifierDataServiceChangedListSignal, ModifierDataModelUpdateListCommand>();
    }

    public void MapModels(Binder binder) => binder.Single<ModifierDataModel>();
    public void MapServices(Binder binder) => binder.Single<IModifierDataService, ModifierDataService>();
}
