/*
 * Handles marches that reinforce an ally's city. `Aim` refuses an order unless the host is another
 * player of the same alliance with room left and without troops from this sender. `Arrive` checks
 * the alliance once more, because either side may have left it during the march. `Miss` only
 * writes a letter.
 */
using Tarvenor.Server.Core.Pushing;
using Tarvenor.Server.Core.Services;
using Tarvenor.Server.Core.Worlds;
using Tarvenor.Server.Services.Alliances;
using Tarvenor.Server.Services.Battles;
using Tarvenor.Server.Services.Maps;
using Tarvenor.Server.Services.Marches;

namespace Tarvenor.Server.Services.Reinforcements;

/// <summary>Troops that stay in an ally's city to defend it, until their owner or the host sends them home.</summary>
sealed class ReinforcementMission(World world, MapBook map, AllianceBook alliances, ReinforcementBook reinforcements, NoFightLetters letters) : IMarchKind
{
    /// <summary>In seconds: the time after which bots recall their troops.</summary>
    const int BOT_STAY = HOUR;

    public bool Handles(Shr.MarchType type, Shr.TargetType target) =>
        (type, target) == (Shr.MarchType.MarchType_REINFORCEMENT, Shr.TargetType.TargetType_CITY);

    public MarchGoal Aim(long player, Req.March order)
    {
        long host = map.OwnerOfCity(order.targetObjectId) ?? throw MarchRefusal.TargetGone();
        if (host == player || !alliances.AreAllies(player, host)) throw MarchRefusal.WrongHost();
        if (order.army?.guardians.Count > 0) throw Refusal.NotAllowed();
        bool isThere = reinforcements.To(host).Any(march => march.Owner == player);
        // `Room` has already deducted the troops on their way, so two marches cannot claim the
        // same space. With a limit of 1000 and 900 taken, an order for 101 troops is refused.
        if (isThere || order.army?.troops.Sum(troop => (long)troop.amount) > reinforcements.Room(host)) throw MarchRefusal.HostHasNoRoom();
        return new(order.targetObjectId, map.CityOf(host)!.Value.Tile) { Player = host };
    }

    /// <summary>
    /// Bots get a fixed end for their stay, while -1 leaves the troops of players there until
    /// someone recalls them.
    /// </summary>
    public MarchStay? Arrive(MarchRow march, PushQueue push) => alliances.AreAllies(march.Owner, march.TargetPlayer)
        ? new(Shr.MarchType.MarchType_REINFORCEMENT, alliances.IsBot(march.Owner) ? world.Now + BOT_STAY : -1)
        : null;

    public void Miss(MarchRow march, PushQueue push) => letters.AddHostGone(march, push);
}
