/*
 * Carries an attack on a city from the order to the reports. Aim checks the target when the march
 * is ordered, and Arrive checks the shield again, because it may have changed on the way. Arrive
 * then lets Battlefield compute the fight, applies the losses to marches, garrison and guests,
 * settles loot and captives, and writes the reports last, when the fight record is complete. The
 * garrison is reached through IGarrisonBook, so the cities of bots and players take the same path.
 */
using Tarvenor.Rules.Tables;
using Tarvenor.Server.Core.Doors;
using Tarvenor.Server.Core.Pushing;
using Tarvenor.Server.Core.Services;
using Tarvenor.Server.Core.Worlds;
using Tarvenor.Server.Services.Bots;
using Tarvenor.Server.Services.Cities;
using Tarvenor.Server.Services.Maps;
using Tarvenor.Server.Services.Marches;
using Tarvenor.Server.Services.Reports;

namespace Tarvenor.Server.Services.Battles;

/// <summary>Marches and rallies against the cities of other players. The winners take what they can carry, and the city burns.
/// Reinforcements of allies defend it, too.</summary>
sealed class CityAttack(
    World world, MapBook map, Garrisons garrisons, Guests guests, MarchForces forces, Battlefield battlefield, Spoils spoils, ArmyRules army, Captures captures,
    BattleStats stats, BattleDrafts drafts, ReportBook reports, NoFightLetters letters, FireHelp help, BotRoster bots, Sessions sessions) : IMarchKind
{
    public bool Handles(Shr.MarchType type, Shr.TargetType target) =>
        target == Shr.TargetType.TargetType_CITY && type is Shr.MarchType.MarchType_PLUNDER or Shr.MarchType.MarchType_RALLY_ATTACK;

    public MarchGoal Aim(long player, Req.March order)
    {
        long owner = map.OwnerOfCity(order.targetObjectId) ?? throw MarchRefusal.TargetGone();
        if (owner == player) throw Refusal.NotAllowed();
        if (HasShield(owner)) throw MarchRefusal.TargetShielded();
        return new(order.targetObjectId, map.CityOf(owner)!.Value.Tile) { Player = owner };
    }

    /// <summary>Turns back if the city has a shield now. Bots do not attack players who are offline.</summary>
    public MarchStay? Arrive(MarchRow march, PushQueue push)
    {
        var (attacker, defender) = (march.Owner, march.TargetPlayer);
        var party = forces.PartyOf(march);
        if (HasShield(defender))
        {
            foreach (var each in party) letters.AddShielded(each, push);
            return null;
        }
        // Ends without a fight, and unlike the shield case without a letter.
        if (bots.Find(attacker) != null && sessions.ConnectionOf(defender) == null) return null;
        var city = garrisons.BookOf(defender);
        var garrison = city.Of(defender);
        var allies = guests.Of(defender);
        // The order of the forces fixes the owner numbers used below. With a party of 2, the
        // marches are 0 and 1, the garrison is 2 and the first ally is 3, hence Count + 1 + index
        // for the guests.
        var fight = battlefield.Fight([.. party.Select(forces.Of)], [garrison, .. allies.Select(forces.Of)], march.Target, push);
        forces.Suffer(party, fight.Outcome);
        city.Suffer(defender, fight.Outcome.Defender.Of(party.Count), push);
        foreach (var (index, ally) in allies.Index()) guests.Suffer(ally, fight.Outcome.Defender.Of(party.Count + 1 + index), push);

        if (fight.Outcome.AttackerWon)
        {
            fight = fight with
            {
                Loot = Plunder(party, defender, city),
                CapturedGuardian = captures.TryCapture(garrison.Guardian, march: null, attacker, push),
            };
            // Works on the captives that the defender holds, so it frees guardians of the leading
            // attacker only, not those of the other party members.
            captures.Rescue(attacker, defender, push);
            city.Burn(defender, push);
            stats.CountCity(party.Select(each => each.Owner), defender);
        }
        else
        {
            // Only the guardian of the leading march is at risk. The march is passed along so that
            // a captured guardian is also taken off it.
            fight = fight with { CapturedGuardian = captures.TryCapture(forces.Of(march).Guardian, march, defender, push) };
        }
        // Each attacker's report shows that army's part of the loot, while the defenders' reports
        // below keep the whole.
        var parts = spoils.Divide(fight, party, roundsUp: false);
        foreach (var (index, each) in party.Index()) reports.Add(each.Owner, drafts.ForAttacker(fight with { Loot = parts[index] }), push);
        foreach (long owner in allies.Select(ally => ally.Owner).Prepend(defender)) reports.Add(owner, drafts.ForDefender(fight), push);
        // Comes after the battle reports, because the help adds a report of its own.
        if (fight.Outcome.AttackerWon) help.Give(defender, push);
        return null;
    }

    public void Miss(MarchRow march, PushQueue push)
    {
        foreach (var each in forces.PartyOf(march)) letters.AddGone(each, push);
    }

    /// <summary>Takes the same fraction of all goods, limited by the armies' capacity.</summary>
    List<Resp.Reward> Plunder(IReadOnlyList<MarchRow> party, long victim, IGarrisonBook city)
    {
        var goods = city.Plunder(victim);
        // With a capacity of 500 and 2000 goods, a quarter of each kind is taken. The lower bound
        // of 1 avoids a division by zero when the stores are empty.
        double share = Math.Min(1, party.Sum(army.Capacity) / (double)Math.Max(1, goods.Values.Sum()));
        // The cast drops fractions, so rounding cannot push the loot above the capacity.
        var loot = goods.ToDictionary(part => part.Key, part => (long)(part.Value * share));
        city.Rob(victim, loot);
        return [.. loot.Where(part => part.Value > 0).Select(part => Gift.Of(part.Key, part.Value).ToReward())];
    }

    /// <summary>
    /// An owner without a city row has no shield, since a comparison with null is false.
    /// </summary>
    bool HasShield(long owner) => world.Table<CityRow>().Get(owner)?.ShieldUntil > world.Now;
}
