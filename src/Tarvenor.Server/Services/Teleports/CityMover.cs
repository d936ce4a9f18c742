using Tarvenor.Rules;
using Tarvenor.Server.Core.Pushing;
using Tarvenor.Server.Core.Services;
using Tarvenor.Server.Services.Accounts;
using Tarvenor.Server.Services.Battles;
using Tarvenor.Server.Services.Cities;
using Tarvenor.Server.Services.Maps;
using Tarvenor.Server.Services.Marches;
using Tarvenor.Server.StaticData;

namespace Tarvenor.Server.Services.Teleports;

/// <summary>Moves a player's city to another tile, by the rules that all teleports share. Reinforcements in the city are sent home.</summary>
sealed class CityMover(
    MapBook map, CityBook cities, PlayerBook players, MarchBook marches, MarchProgress progress, NoFightLetters letters, StaticDataBook definitions)
{
    /// <summary>The throne's battleground is closed to cities with a low palace level.</summary>
    public bool MayEnter(long player, Tile tile) => !definitions.Data.throneWarsLocations.Any(
        location => Battlegrounds.Contains(location, tile.X, tile.Y) && players.Info(player).palaceLevel < location.battleGroundLevelLock);

    public void Move(long player, Tile tile, PushQueue push)
    {
        if (marches.Of(player).Count > 0) throw Refusal.TroopsAway();
        if (!map.IsFree(tile)) throw Refusal.NoFreeTile();
        if (!MayEnter(player, tile)) throw Refusal.RequirementMissing();
        foreach (var guest in marches.GuestsOf(player).ToArray())
        {
            letters.AddNoHost(guest, push);
            progress.Recall(guest, push);
        }
        map.MoveCity(player, tile);
        push.Save(player, cities.Message(player));
    }
}
