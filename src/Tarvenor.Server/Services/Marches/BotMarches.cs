using Tarvenor.Server.Services.Bots;
using Tarvenor.Server.Services.Maps;

namespace Tarvenor.Server.Services.Marches;

/// <summary>Sends the marches of bots from their cities.</summary>
sealed class BotMarches(MapBook map, MarchCourse course, ArmyRules rules)
{
    /// <param name="march">Must have its type, target and army.</param>
    /// <param name="seconds">The travel time.</param>
    public MarchRow SetOut(Bot bot, MarchRow march, int seconds)
    {
        (march.Origin, march.TravelSeconds) = (HomeOf(bot), seconds);
        return course.SetOut(bot.Id, march);
    }

    public int SecondsTo(Tile target, Bot bot, IEnumerable<MarchTroop> troops) =>
        SecondsTo(target, bot, rules.Speed(bot.Id, leader: null, troops.Select(troop => troop.Id)));

    /// <param name="speed">In the unit of the troops' definitions.</param>
    public int SecondsTo(Tile target, Bot bot, double speed) => rules.TravelSeconds(HomeOf(bot).DistanceTo(target), (float)speed);

    Tile HomeOf(Bot bot) => map.CityOf(bot.Id)!.Value.Tile;
}
