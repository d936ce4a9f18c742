/*
 * Lets allies add their armies to a waiting rally. `Aim` checks the order before the march starts
 * and directs it to the leader's city, with the rally's id and costs. `Arrive` checks the rally
 * again at the end of the march, because it may have set out or been called off meanwhile.
 */
using Tarvenor.Server.Core.Pushing;
using Tarvenor.Server.Core.Services;
using Tarvenor.Server.Services.Alliances;
using Tarvenor.Server.Services.Maps;
using Tarvenor.Server.Services.Marches;

namespace Tarvenor.Server.Services.Rallies;

/// <summary>Marches of allies to the city of a rally's leader.</summary>
sealed class RallySupport(RallyBook rallies, RallyRules rules, RallyMessages messages, AllianceBook alliances, MapBook map) : IMarchKind
{
    public bool Handles(Shr.MarchType type, Shr.TargetType target) => type == Shr.MarchType.MarchType_RALLY_SUPPORT;

    public MarchGoal Aim(long player, Req.March order)
    {
        // A player without an alliance has a null id here, which never equals the rally's, so he
        // is refused too.
        if (rallies.Find(order.rallyId) is not { } rally || alliances.MemberOf(player)?.AllianceId != rally.AllianceId || !rallies.IsWaiting(rally))
            throw RallyRefusal.Gone();
        var supporters = rallies.SupportersOf(rally).ToList();
        if (rally.Owner == player || supporters.Exists(march => march.Owner == player)) throw RallyRefusal.AlreadyJoined();
        if (supporters.Count >= rules.MostSupporters(rally.Owner)) throw RallyRefusal.Full();
        // Only the leader of a rally brings a guardian.
        if (order.army?.guardians.Count > 0) throw Refusal.NotAllowed();
        // Amounts are added as `long` to avoid an overflow. With a capacity of 1000 and 900 troops
        // in the rally, 100 more may join, but 101 may not.
        if (rallies.TroopsIn(rally) + order.army?.troops.Sum(troop => (long)troop.amount) > rally.Capacity) throw RallyRefusal.TooManyTroops();

        var (city, tile) = map.CityOf(rally.Owner)!.Value;
        return new(city, tile)
        {
            Player = rally.Owner,
            Rally = rally.Id,
            Costs = messages.CostsOf(rally),
        };
    }

    /// <summary>
    /// -1 sets no end for the stay; null means that the army does not stay.
    /// </summary>
    public MarchStay? Arrive(MarchRow march, PushQueue push) =>
        rallies.Find(march.RallyId) is { } rally && rallies.IsWaiting(rally) ? new(Shr.MarchType.MarchType_RALLY_SUPPORT, Until: -1) : null;
}
