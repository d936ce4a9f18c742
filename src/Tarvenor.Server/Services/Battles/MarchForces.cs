using Tarvenor.Rules.Battles;
using Tarvenor.Rules.Tables;
using Tarvenor.Server.Services.Bots;
using Tarvenor.Server.Services.Guardians;
using Tarvenor.Server.Services.Marches;
using Tarvenor.Server.StaticData;

namespace Tarvenor.Server.Services.Battles;

/// The armies of marches, before and after a battle.
sealed class MarchForces(
    MarchBook marches, GuardianBook guardians, BattleBonuses bonuses, Garrisons garrisons, BotRoster bots, BotArmies botArmies, StaticDataBook definitions)
{
    public Force Of(MarchRow march) => new(
        march.Owner, [.. march.Troops.Where(troop => troop.Ready > 0).Select(troop => (troop.Id, troop.Ready))], LeaderOf(march), bonuses.Of(march.Owner),
        // The wounded of other marches have no bed yet, but they will need one.
        garrisons.BookOf(march.Owner).FreeBeds(march.Owner) - marches.Of(march.Owner).Sum(each => each.Troops.Sum(troop => (long)troop.Wounded)));

    /// The army of a march and, in a rally, those that go with it.
    public IReadOnlyList<MarchRow> PartyOf(MarchRow march) => [march, .. marches.CompanionsOf(march)];

    /// Takes the losses out of armies that have attacked together.
    public void Suffer(IReadOnlyList<MarchRow> party, BattleOutcome outcome)
    {
        foreach (var (index, army) in party.Index()) Suffer(marches.Edit(army), outcome.Attacker.Of(index));
    }

    /// Takes the dead out of the army. The wounded and the undead go along.
    public void Suffer(MarchRow march, IEnumerable<TroopFate> fates)
    {
        foreach (var fate in fates)
        {
            var troop = march.Troops.Find(troop => troop.Id == fate.Troop)!;
            (troop.Ready, troop.Wounded) = (fate.Surviving, troop.Wounded + fate.Injured);
            if (fate.Raised == 0) continue;

            var undead = TroopTable.UndeadOf(definitions.Troop(fate.Troop).tier);
            if (march.Troops.Find(troop => troop.Id == undead) is { } others) others.Ready += fate.Raised;
            else march.Troops.Add(new() { Id = undead, Ready = fate.Raised });
        }
    }

    /// Bots bring their guardian, although it is stored nowhere.
    GuardianRow? LeaderOf(MarchRow march) =>
        bots.Find(march.Owner) is { } bot ? botArmies.Guardian(bot) : guardians.Find(march.Owner, march.Guardian);
}
