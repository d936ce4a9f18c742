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

/// Marches against the cities of other players. The winner takes what he can carry, and the city burns.
// STAND-IN(alliances): reinforcements do not fight for the city.
sealed class CityAttack(
    World world, MapBook map, Garrisons garrisons, MarchForces forces, Battlefield battlefield, ArmyRules army, Captures captures, BattleStats stats,
    BattleDrafts drafts, ReportBook reports, NoFightLetters letters, FireHelp help, BotRoster bots, Sessions sessions) : IMarchKind
{
    public bool Handles(Shr.MarchType type, Shr.TargetType target) => (type, target) == (Shr.MarchType.MarchType_PLUNDER, Shr.TargetType.TargetType_CITY);

    public MarchGoal Aim(long player, Req.March order)
    {
        long owner = map.OwnerOfCity(order.targetObjectId) ?? throw MarchRefusal.TargetGone();
        if (owner == player) throw Refusal.NotAllowed();
        if (HasShield(owner)) throw MarchRefusal.TargetShielded();
        return new(order.targetObjectId, map.CityOf(owner)!.Value.Tile) { Player = owner, IsHostile = true };
    }

    /// Turns back if the city has raised a shield meanwhile. Bots do not attack players who have logged out.
    public MarchStay? Arrive(MarchRow march, PushQueue push)
    {
        var (attacker, defender) = (march.Owner, march.TargetPlayer);
        if (HasShield(defender))
        {
            letters.AddShielded(march, push);
            return null;
        }
        if (bots.Find(attacker) != null && sessions.ConnectionOf(defender) == null) return null;
        var (army, city) = (forces.Of(march), garrisons.BookOf(defender));
        var garrison = city.Of(defender);
        var fight = battlefield.Fight([army], [garrison], march.Target, push);
        forces.Suffer(march, fight.Outcome.Attacker.Troops);
        city.Suffer(defender, fight.Outcome.Defender.Troops, push);

        if (fight.Outcome.AttackerWon)
        {
            fight = fight with { Loot = Plunder(march, city), CapturedGuardian = captures.TryCapture(garrison.Guardian, march: null, attacker, push) };
            captures.Rescue(attacker, defender, push);
            city.Burn(defender, push);
            stats.CountCity(attacker, defender);
        }
        else
        {
            fight = fight with { CapturedGuardian = captures.TryCapture(army.Guardian, march, defender, push) };
        }
        reports.Add(attacker, drafts.ForAttacker(fight), push);
        reports.Add(defender, drafts.ForDefender(fight), push);
        if (fight.Outcome.AttackerWon) help.Give(defender, push);
        return null;
    }

    public void Miss(MarchRow march, PushQueue push) => letters.AddGone(march, push);

    /// The same share of all goods, so that the army can carry it.
    List<Resp.Reward> Plunder(MarchRow march, IGarrisonBook city)
    {
        var goods = city.Plunder(march.TargetPlayer);
        double share = Math.Min(1, army.Capacity(march) / (double)Math.Max(1, goods.Values.Sum()));
        var loot = goods.ToDictionary(part => part.Key, part => (long)(part.Value * share));
        city.Rob(march.TargetPlayer, loot);
        List<Resp.Reward> rewards = [.. loot.Where(part => part.Value > 0).Select(part => Gift.Of(part.Key, part.Value).ToReward())];
        foreach (var reward in rewards) march.Take(reward.category, reward.type, (long)reward.amount);
        return rewards;
    }

    bool HasShield(long owner) => world.Table<CityRow>().Get(owner)?.ShieldUntil > world.Now;
}
