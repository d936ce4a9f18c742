/*
 * Charges the configured cost, draws a random tile that the player may enter, moves the city there
 * and answers with the new position.
 */
using Tarvenor.Server.Core.Pushing;
using Tarvenor.Server.Core.Services;
using Tarvenor.Server.Services.Maps;
using Tarvenor.Server.Services.Resources;
using Tarvenor.Server.StaticData;

namespace Tarvenor.Server.Services.Teleports;

/// <summary>Moves a city to a random tile, paid with the obelisk's energy.</summary>
[GameService("teleport")]
sealed class TeleportService(MapBook map, CityMover mover, ResourceBook resources, StaticDataBook definitions)
{
    const int ATTEMPTS = 8;

    [Method("random")]
    Answer Random(long player, PushQueue push)
    {
        resources.Pay(player, definitions.Data.randomTeleportCost!);
        var tile = FindTile(player);
        mover.Move(player, tile, push);
        return tile.ToMessage();
    }

    Tile FindTile(long player)
    {
        // A draw that finds no free tile, or one on a battleground closed to the player's palace
        // level, uses up an attempt. After eight such draws, the request is refused.
        for (int i = 0; i < ATTEMPTS; i++)
            if (map.RandomFreeTile(TileArea.World) is { } tile && mover.MayEnter(player, tile)) return tile;
        throw Refusal.NoFreeTile();
    }
}
