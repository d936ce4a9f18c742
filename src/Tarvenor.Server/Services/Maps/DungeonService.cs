/*
 * Looks up a dungeon by its map id and returns its details, refusing unknown, expired and
 * non-dungeon ids alike.
 */
using Tarvenor.Server.Core.Services;

namespace Tarvenor.Server.Services.Maps;

/// <summary>Returns the apostates of a dungeon.</summary>
[GameService("dungeon")]
sealed class DungeonService(MapBook map)
{
    [Method("info")]
    Answer Info(Req.Placeable request) =>
        map.Find(request.id) is { Kind: MapThingKind.Dungeon } dungeon ? DungeonRules.Info(dungeon) : throw Refusal.UnknownId();
}
