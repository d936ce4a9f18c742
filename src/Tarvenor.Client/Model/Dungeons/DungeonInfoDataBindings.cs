/*
 * Connects the dungeon details to their two triggers: an answer from the server stores them, and
 * the removal of the dungeon from the map drops them, so the model does not keep outdated entries.
 */
using Tarvenor.WorldMap.Data;

namespace Tarvenor.Model.Dungeons;

/// <summary>Binds the details of the dungeons on the map.</summary>
public sealed class DungeonInfoDataBindings : IComponentMapping
{
    public void MapCommands(CommandBinder commands)
    {
        commands.Bind<WmDungeonRemovedSignal, DungeonInfoWmModelRemovedCommand>();
        commands.Bind<ResponseDungeonInfoSignal, DungeonInfoResponseCommand>();
    }

    public void MapModels(Binder binder) => binder.Single<DungeonInfoDataModel>();

    public void MapServices(Binder binder)
    {
        binder.Single<IDungeonService, DungeonService>();
        binder.Single<DungeonOrders>();
    }
}
