/*
 * Connects the guardian service to the model: a dispatched GuardiansServiceChangedSignal runs
 * GuardiansModelUpdateCommand, which writes to the single GuardiansModel.
 */
using Tarvenor.CityScene.Guardians;

namespace Tarvenor.Model.Guardians;

/// <summary>Guardians of the player, and captured ones.</summary>
public sealed class GuardiansBindings : IComponentMapping
{
    public void MapCommands(CommandBinder commands) => commands.Bind<GuardiansServiceChangedSignal, GuardiansModelUpdateCommand>();

    public void MapModels(Binder binder)
    {
        binder.Each<Guardian3DView>();
        binder.Single<GuardiansModel>();
        binder.Single<GuardianOrders>();
    }

    public void MapServices(Binder binder)
    {
        binder.Single<IGuardiansService, GuardiansService>();
        // The lambda reads GfxManager.Instance when the binder calls it, not while the mappings
        // are made.
        binder.Single(_ => GfxManager.Instance.m_guardianGfxManager);
    }
}
