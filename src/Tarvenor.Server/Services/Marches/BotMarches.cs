using Tarvenor.Server.Services.Bots;
using Tarvenor.Server.Services.Maps;

namespace Tarvenor.Server.Services.Marches;

/// Sends out the marches of bots, which start at their cities.
sealed class BotMarches(MapBook map, MarchCourse course, ArmyRules rules)
{
    /// <param name="march">Has its type, its target and whoever goes.</param>
    /// <param name="seconds">How long they are on their way.</param>
    public MarchRow SetOut(Bot bot, MarchRow march, int seconds)
    {
        (march.Origin, march.TravelSeconds) = (HomeOf(bot), seconds);
        return course.SetOut(bot.Id, march);
    }

    public int SecondsTo(Tile target, Bot bot, IEnumerable<MarchTroop> troops) =>
        SecondsTo(target, bot, rules.Speed(bot.Id, leader: null, troops.Select(troop => troop.Id)));

    /// <param name="speed">As in the definitions of troops.</param>
    public int SecondsTo(Tile target, Bot bot, double speed) => rules.TravelSeconds(HomeOf(bot).DistanceTo(target), (float)speed);

    Tile HomeOf(Bot bot) => map.CityOf(bot.Id)!.Value.Tile;
}
