using Tarvenor.Rules.Battles;
using Tarvenor.Rules.Tables;
using Tarvenor.Server.Services.Gear;
using Tarvenor.Server.Services.Guardians;
using Tarvenor.Server.StaticData;

namespace Tarvenor.Server.Services.Reports;

/// <summary>Converts the troops and guardians of one side of a fight for reports.</summary>
sealed class SideReports(GuardianBook guardianBook, GuardianMessages messages, GearBook gear, StaticDataBook definitions)
{
    public Shr.BattleValues Of(IEnumerable<TroopFate> troops, IEnumerable<Shr.GuardianValues> guardians)
    {
        List<TroopFate> fates = [.. troops];
        List<Shr.GuardianValues> leaders = [.. guardians];
        // Clients list the owners of the statistics, and show somebody else's loss for an owner without one.
        // Whoever has fought with a guardian alone is an owner, too.
        var withoutTroops = leaders.Select(leader => leader.ownerIndex).Except(fates.Select(fate => fate.Owner));
        return new()
        {
            statistics = [.. fates.Select(Statistics), .. withoutTroops.Select(owner => new Shr.BattleStatistics { troopOwnerIndex = owner })],
            zombiesCreated = [.. fates.Where(fate => fate.Raised > 0).GroupBy(fate => (UndeadOf(fate), fate.Owner), Undead)],
            guardians = leaders,
            lostPower = fates.Sum(LostPower),
            powerValues =
            [
                .. fates.GroupBy(fate => fate.Owner, (owner, all) => new Shr.PowerValues { ownerIndex = owner, lostPower = all.Sum(LostPower) }),
                .. withoutTroops.Select(owner => new Shr.PowerValues { ownerIndex = owner }),
            ],
        };
    }

    /// <param name="experience">The experience that the guardian has gained.</param>
    /// <param name="owner">The index of its owner among all participants.</param>
    public Shr.GuardianValues Guardian(GuardianRow guardian, int experience, int owner = 0) => new()
    {
        guardian = messages.Message(guardian),
        xpGained = experience,
        ownerIndex = owner,
        skills =
        [
            .. guardianBook.Skills(guardian).Where(learned => !learned.Skill.isCityBoost)
                .Select(learned => new Resp.GuardianSkill { id = learned.Skill.id, target = learned.Skill.target, values = [learned.Values] }),
        ],
        equippedGear = [.. gear.WornBy(guardian.Owner, guardian.Id).Select(GearBook.Message)],
    };

    static Shr.BattleStatistics Statistics(TroopFate fate) => new()
    {
        troopId = fate.Troop,
        troopOwnerIndex = fate.Owner,
        summary = new()
        {
            initialAmount = fate.Initial,
            survivingAmount = fate.Surviving,
            injuredAmount = fate.Injured,
            killedAmount = fate.Killed,
            raisedAmount = fate.Raised,
        },
    };

    /// <summary>All troops of one tier rise as the same kind.</summary>
    Shr.TroopId UndeadOf(TroopFate fate) => TroopTable.UndeadOf(definitions.Troop(fate.Troop).tier);

    static Shr.TroopInfo Undead((Shr.TroopId Kind, int Owner) risen, IEnumerable<TroopFate> fates) => new()
    {
        troopId = risen.Kind,
        amount = fates.Sum(fate => fate.Raised),
        troopOwnerIndex = risen.Owner,
    };

    /// <summary>Includes wounded troops, because they do not count for their owner's power until they are healed.</summary>
    public long LostPower(TroopFate fate) => (long)(fate.Initial - fate.Surviving) * definitions.Troop(fate.Troop).power;
}
