/*
 * Supplies the fighting sides of sample reports. `Of` builds an army as input for the battle
 * rules, whereas `Leader` and `Hunters` return values ready for a report, converted by
 * `SideReports`. Both ways use the same guardian kind and level, so that the guardian in a report
 * matches the one that has fought.
 */
using Tarvenor.Rules.Battles;
using Tarvenor.Server.Services.Guardians;
using Tarvenor.Server.StaticData;
using static Tarvenor.Proto.Shared.ModifierTarget;
using static Tarvenor.Proto.Shared.TroopId;

namespace Tarvenor.Server.Services.Reports.Samples;

/// <summary>Creates armies and guardians for sample reports.</summary>
sealed class SampleArmies(SideReports sides, StaticDataBook definitions)
{
    const string DRAGON = "MONSTER_ELEMENTAL_FIRE_DRAGON";
    const int LEVEL = 8, EVOLUTION = 2, EXPERIENCE = 240;

    /// <param name="size">The number of the most frequent troops.</param>
    public BattleArmy Of(int size, int fortifications, long freeBeds, int tier = 2) => new()
    {
        Troops =
        [
            (Troop("TROOP_T{0}_DAMAGER", tier), size), (Troop("TROOP_T{0}_RANGED", tier), size / 2), (Troop("TROOP_T{0}_SIEGE", tier), size / 4),
            (Troop("UNDEAD_T{0}", tier), size / 8), (Troop("FORTIFICATION_T{0}_DAMAGER", tier), fortifications),
        ],
        Guardians = [(definitions.Data.guardian.Find(kind => kind.guardianId == DRAGON)!, LEVEL)],
        Modifiers =
        [
            Bonus(ModifierTarget_TROOP_FIELD_DAMAGE, 0.2f), Bonus(ModifierTarget_INFANTRY_DEFENSE, 0.1f), Bonus(ModifierTarget_FIRE_PROTECTION, 0.25f),
        ],
        FreeBeds = freeBeds,
    };

    /// <summary>Returns a guardian that is not stored.</summary>
    public static GuardianRow Guardian(long owner, long captor = 0) => new()
    {
        Owner = owner,
        Key = DRAGON,
        Id = owner,
        Level = LEVEL,
        Evolution = EVOLUTION,
        Captor = captor,
        State = captor == 0 ? Resp.GuardianState.GuardianState_SUMMONED : Resp.GuardianState.GuardianState_CAPTURED,
    };

    /// <summary>
    /// The index must be the owner's position among the participants, 0 for the first, because
    /// `SideReports` matches guardians with troops by it. The guardian is created anew for each
    /// call.
    /// </summary>
    public Shr.GuardianValues Leader(long owner, int index = 0) => sides.Guardian(Guardian(owner), EXPERIENCE, index);

    /// <summary>
    /// The losses are fixed and no battle is computed: 8 of 120 troops are injured.
    /// </summary>
    public Shr.BattleValues Hunters(long owner) =>
        sides.Of([new(TroopId_TROOP_T1_DAMAGER, Initial: 80, Injured: 6), new(TroopId_TROOP_T1_RANGED, Initial: 40, Injured: 2)], [Leader(owner)]);

    /// <summary>
    /// Puts the tier into the name: "UNDEAD_T{0}" with tier 2 becomes `TroopId_UNDEAD_T2`. A name
    /// that the enum lacks throws, so a tier passed to `Of` must exist for all five kinds of troops
    /// there.
    /// </summary>
    Resp.TroopData Troop(string name, int tier) => definitions.Troop(Enum.Parse<Shr.TroopId>("TroopId_" + string.Format(null, name, tier)));

    static Shr.Modifier Bonus(Shr.ModifierTarget target, float factor) =>
        new() { source = Shr.ModifierSource.ModifierSource_DIVINE_POWER, appliesTo = target, value = new() { factor = factor } };
}
