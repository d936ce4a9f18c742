namespace Tarvenor.Model.Dungeons;

/// What is known of the dungeons on the map.
public sealed class DungeonInfoDataBindings : IComponentMapping
{
    public void MapServices(Binder binder) => binder.Single<IDungeonService, DungeonService>();
}
