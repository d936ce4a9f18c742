using Tarvenor.Rules.Battles;
using Tarvenor.Rules.Tables;
using Tarvenor.Server.Services.Bots;
using Tarvenor.Server.Services.Guardians;
using Tarvenor.Server.Services.Marches;
using Tarvenor.Server.StaticData;

namespace Tarvenor.Server.Services.Battles;

/// <summary>Converts marches to forces for a battle, and applies the losses afterwards.</summary>
sealed class MarchForces(
    MarchBook marches, GuardianBook guardians, BattleBonuses bonuses, Garrisons garrisons, BotRoster bots, BotArmies botArmies, BotGarrisons botGarrisons,
    StaticDataBook definitions)
{
    public Force Of(MarchRow march) => new(
        march.Owner, [.. march.Troops.Where(troop => troop.Ready > 0).Select(troop => (troop.Id, troop.Ready))], LeaderOf(march), bonuses.Of(march.Owner),
        // Wounded troops of other marches have no bed yet, but will need one.
        garrisons.BookOf(march.Owner).FreeBeds(march.Owner) - marches.Of(march.Owner).Sum(each => each.Troops.Sum(troop => (long)troop.Wounded)));

    /// <summary>Returns the march and, in a rally, the armies that accompany it.</summary>
    public IReadOnlyList<MarchRow> PartyOf(MarchRow march) => [march, .. marches.CompanionsOf(march)];

    /// <summary>Applies the losses to armies that have attacked together.</summary>
    public void Suffer(IReadOnlyList<MarchRow> party, BattleOutcome outcome)
    {
        foreach (var (index, army) in party.Index()) Suffer(marches.Edit(army), outcome.Attacker.Of(index));
    }

    /// <summary>Removes the dead. Wounded and undead troops stay with the army.</summary>
    public void Suffer(MarchRow march, IEnumerable<TroopFate> fates)
    {
        if (botGarrisons.Knows(march.Owner)) botGarrisons.Lose(march.Owner, fates);
        foreach (var fate in fates)
        {
            var troop = march.Troops.Find(troop => troop.Id == fate.Troop)!;
            troop.Ready += fate.Surviving - fate.Initial;           // other fates may already have added undead troops
            troop.Wounded += fate.Injured;
            if (fate.Raised == 0) continue;

            var undead = TroopTable.UndeadOf(definitions.Troop(fate.Troop).tier);
            if (march.Troops.Find(troop => troop.Id == undead) is { } others) others.Ready += fate.Raised;
            else march.Troops.Add(new() { Id = undead, Ready = fate.Raised });
        }
    }

    /// <summary>Also returns the guardians of bots, which are not stored.</summary>
    GuardianRow? LeaderOf(MarchRow march) =>
        bots.Find(march.Owner) is { } bot ? botArmies.Guardian(bot) : guardians.Find(march.Owner, march.Guardian);
}
