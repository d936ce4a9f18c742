namespace Tarvenor.Model.Guardians;

/// Guardians of the player, and captured ones.
public sealed class GuardiansBindings : IComponentMapping
{
    public void MapModels(Binder binder) => binder.Single<GuardiansModel>();
    public void MapServices(Binder binder) => binder.Single<IGuardiansService, GuardiansService>();
}
