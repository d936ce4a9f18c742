/*
 * Checks the conditions for a shield and leaves the change itself to `CityBook`, whose message is
 * returned so that the client sees the new end time. Details of a city are also given for bots,
 * which have no player row.
 */
using Tarvenor.Server.Core.Services;
using Tarvenor.Server.Core.Worlds;
using Tarvenor.Server.Services.Accounts;
using Tarvenor.Server.Services.Bots;
using Tarvenor.Server.Services.Guardians;
using Tarvenor.Server.Services.Maps;
using Tarvenor.Server.Services.Marches;
using Tarvenor.Server.Services.Modifiers;
using Tarvenor.Server.Services.Resources;
using Tarvenor.Server.StaticData;

namespace Tarvenor.Server.Services.Cities;

/// <summary>The obelisk's shield, and the public details of a city.</summary>
[GameService("city")]
sealed class CityService(
    World world, CityBook cities, ResourceBook resources, ModifierBook modifiers, StaticDataBook definitions, MapBook map, BotRoster bots,
    GuardianBook guardians, MarchBook marches)
{
    [Method("activateshield")]
    Answer ActivateShield(long player)
    {
        // Checked before the payment, so a refused shield costs nothing.
        if (marches.IsAtWar(player) || guardians.CaptivesOf(player).Any()) throw Refusal.WrongState();
        resources.Pay(player, definitions.Data.shieldCost!);
        // The modifiers change the defined duration. A running shield is replaced, not extended:
        // the new time counts from now.
        cities.Shield(player, modifiers.Sum(player, Shr.ModifierTarget.ModifierTarget_SHIELD_DURATION).OfWhole(definitions.Data.shieldDuration));
        return cities.Message(player);
    }

    [Method("deactivateshield")]
    Answer DeactivateShield(long player)
    {
        // Ends the shield at once and drops its planned job; the price is not paid back.
        cities.Shield(player, 0);
        return cities.Message(player);
    }

    [Method("minimal_info")]
    Answer MinimalInfo(long playerId)
    {
        if (map.CityOf(playerId) is not { } city) throw Refusal.UnknownId();
        // An owner without a player row is looked up among the bots.
        int palaceLevel = world.Table<PlayerRow>().Get(playerId)?.PalaceLevel ?? bots.Find(playerId)!.PalaceLevel;
        return new Resp.MinimalCityInfo { id = city.Id, palaceLevel = palaceLevel, playerId = (int)playerId };
    }
}
