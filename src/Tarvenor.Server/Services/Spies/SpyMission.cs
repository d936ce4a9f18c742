/*
 * Checks and prices a spy order, then settles the spies' arrival at a city or at an army on a
 * gathering ground. Aim finds the target's owner and refuses targets that may not be spied on.
 * Arrive checks the target again, because the army, the alliances or the shield can change during
 * the march; it then rolls for success and detection and writes the reports. The spies never stay,
 * so Arrive returns null on every path.
 */
using Tarvenor.Server.Core.Pushing;
using Tarvenor.Server.Core.Services;
using Tarvenor.Server.Core.Worlds;
using Tarvenor.Server.Services.Alliances;
using Tarvenor.Server.Services.Battles;
using Tarvenor.Server.Services.Cities;
using Tarvenor.Server.Services.Guardians;
using Tarvenor.Server.Services.Maps;
using Tarvenor.Server.Services.Marches;
using Tarvenor.Server.Services.Reports;

namespace Tarvenor.Server.Services.Spies;

/// <summary>Spies on their way to a city or to a gathering army. They return immediately after their arrival.</summary>
sealed class SpyMission(
    World world, MapBook map, MarchBook marches, Garrisons garrisons, MarchForces forces, SpyFindings findings, SpySkills skills, GuardianMessages people,
    AllianceBook alliances, ReportBook reports, NoFightLetters letters) : IMarchKind
{
    public bool Handles(Shr.MarchType type, Shr.TargetType target) =>
        type == Shr.MarchType.MarchType_ESPIONAGE && target is Shr.TargetType.TargetType_CITY or Shr.TargetType.TargetType_FARMINGGROUND;

    public MarchGoal Aim(long player, Req.March order)
    {
        // Spies travel without troops: an order that brings any is refused, while a missing army
        // or an empty troop list passes.
        if (order.army?.troops.Count > 0) throw Refusal.NotAllowed();
        var army = order.targetType == Shr.TargetType.TargetType_FARMINGGROUND ? marches.OccupierOf(order.targetObjectId) : null;
        // A gathering ground without an army has nobody to spy on, so it counts as gone, just like
        // a city without an owner.
        long owner = order.targetType switch
        {
            Shr.TargetType.TargetType_CITY => map.OwnerOfCity(order.targetObjectId) ?? throw MarchRefusal.TargetGone(),
            Shr.TargetType.TargetType_FARMINGGROUND => army?.Owner ?? throw MarchRefusal.TargetGone(),
            _ => throw Refusal.NotAllowed(),
        };
        if (owner == player) throw Refusal.NotAllowed();
        if (order.targetType == Shr.TargetType.TargetType_CITY && HasShield(owner)) throw MarchRefusal.TargetShielded();
        return new(order.targetObjectId, map.TileOf(order.targetObjectId)!.Value)
        {
            Name = army?.TargetName ?? "",
            Player = owner,
            Costs = [skills.Cost(player, owner)],
        };
    }

    /// <summary>Reports nothing if the gathering army has left, an ally has taken its place, or the city has a shield.</summary>
    public MarchStay? Arrive(MarchRow march, PushQueue push)
    {
        bool isCity = march.TargetType == Shr.TargetType.TargetType_CITY;
        var army = isCity ? null : marches.OccupierOf(march.TargetId);
        // Without an army on the ground, the victim falls back to the sender, which makes isGone
        // true. After the early return, a null army therefore means a city, and Look relies on
        // that.
        long victim = isCity ? march.TargetPlayer : army?.Owner ?? march.Owner;
        bool isGone = victim == march.Owner || alliances.AreAllies(march.Owner, victim);
        if (isGone || isCity && HasShield(victim))
        {
            if (isGone) letters.AddGone(march, push);
            else letters.AddShielded(march, push);
            return null;
        }

        var (spy, owner, home) = (people.Info(march.Owner), people.Info(victim), map.CityOf(march.Owner)!.Value.Tile.ToMessage());
        var dice = world.Dice();
        var (isSuccessful, isDetected) = skills.Try(march.Owner, victim, dice);
        var report = SpyDrafts.Spied(isSuccessful, isDetected, owner, home, march.Target.ToMessage());
        // A failed attempt skips this step, so its report gets no findings.
        if (isSuccessful) Look(report, victim, owner, army, skills.Accuracy(march.Owner), dice);
        reports.Add(march.Owner, SpyDrafts.ForSender(report), push);
        // The victim's draft is built without the report, so it cannot give away what the spies
        // found.
        if (isDetected)
            reports.Add(victim, SpyDrafts.ForVictim(isSuccessful, spy, owner, home, march.Target.ToMessage(), march.TargetType, march.TargetId), push);
        return null;
    }

    public void Miss(MarchRow march, PushQueue push) => letters.AddGone(march, push);

    void Look(Shr.SpyReport report, long victim, Shr.PlayerInfo owner, MarchRow? army, double accuracy, Random dice)
    {
        var city = garrisons.BookOf(victim);
        // Only a city shows plunder; an army is reported with its forces and an empty list of
        // resources.
        if (army == null) findings.Fill(report, city.Of(victim), city.Plunder(victim), owner, accuracy, dice);
        else findings.Fill(report, forces.Of(army), new Dictionary<Shr.ResourceName, long>(), owner, accuracy, dice);
    }

    /// <summary>
    /// Without a city row, the comparison with null is false and there is no shield. A shield that
    /// ends exactly now no longer counts.
    /// </summary>
    bool HasShield(long owner) => world.Table<CityRow>().Get(owner)?.ShieldUntil > world.Now;
}
