namespace Tarvenor.Model.PlayerProfiles;

/// What players see of each other.
public sealed class PlayerProfileBindings : IComponentMapping
{
    public void MapServices(Binder binder) => binder.Single<IPlayerProfileService, PlayerProfileService>();
}
