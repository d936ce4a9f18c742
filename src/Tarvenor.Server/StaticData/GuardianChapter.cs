/*
 * Turns each entry of GuardianTable into the guardian data of the startup data. Two scales run
 * through it: costs, power modifiers and the city skill have one value per evolution, starting at
 * 0, while stats and battle skills have one per level, starting at 1. The position in a list is
 * the only sign of its evolution or level, so the lists must stay complete and in order.
 */
using Tarvenor.Rules.Tables;
using static Tarvenor.Proto.Response.GuardianRarity;

namespace Tarvenor.Server.StaticData;

/// <summary>The skills and values of guardians at each level and evolution.</summary>
static class GuardianChapter
{
    const float CITY_BOOST_PER_EVOLUTION = 0.03f, BATTLE_BOOST_PER_LEVEL = 0.005f;

    static readonly Growth s_experience = new(100, 1.25), s_power = new(100, 1.18);

    public static void Write(Resp.StaticStartupData data) => data.guardian.AddRange(GuardianTable.All.Select(Guardian));

    /// <summary>
    /// The evolution cost doubles each time: an epic guardian needs 20, 40, 80 and so on. The power
    /// modifier grows in even steps instead: 1, 1.5, 2.
    /// </summary>
    static Resp.GuardianData Guardian(GuardianKind kind) => new()
    {
        guardianId = kind.Id,
        type = kind.Type,
        rarity = kind.Rarity,
        elementalDamageType = kind.Element,
        notHuntable = kind.IsPremium,
        materialId = $"MONSTERMATERIAL_{kind.Id}",
        costsPerEvolution = [.. Evolutions().Select(e => Material(kind.Rarity) * (1 << e))],
        powerModifierPerEvolution = [.. Evolutions().Select(e => 1 + 0.5f * e)],
        stats = [.. Enumerable.Range(1, GuardianTable.HIGHEST_LEVEL).Select(l => Level(kind, l))],
        // City skills come first, because clients rely on it.
        skills = [CitySkill(kind), .. kind.Battle.Select(BattleSkill)],
        purposes = [.. Purposes(kind.Type)],
    };

    /// <summary>
    /// Evolution 0 counts too, hence one more value than HIGHEST_EVOLUTION.
    /// </summary>
    static IEnumerable<int> Evolutions() => Enumerable.Range(0, GuardianTable.HIGHEST_EVOLUTION + 1);

    static int Material(Resp.GuardianRarity rarity) => rarity switch
    {
        GuardianRarity_COMMON => 10,
        GuardianRarity_EPIC => 20,
        _ => 40,
    };

    static Resp.GuardianLevel Level(GuardianKind kind, int level)
    {
        // The numeric value of the rarity enum is part of the formula, so renumbering its members
        // would change the power of guardians. Siege guardians get double this power as siege
        // damage, others half of it, rounded down: 101 becomes 50.
        long power = s_power.At(level) * (1 + (int)kind.Rarity);
        return new()
        {
            xpPerLevel = (int)s_experience.At(level),
            power = power,
            fieldBattleDamage = power,
            siegeBattleDamage = kind.Type == Resp.GuardianType.GuardianType_SIEGE ? power * 2 : power / 2,
            protection = power,
            strength = power,
        };
    }

    /// <summary>
    /// Evolution 0 already gives a boost of 0.03, and evolution 1 gives 0.06, because of the e + 1.
    /// </summary>
    static Resp.GuardianSkill CitySkill(GuardianKind kind) => new()
    {
        id = GuardianKind.SkillId(kind.CityBoost),
        target = kind.CityBoost,
        isCityBoost = true,
        values = [.. Evolutions().Select(e => new Shr.ModifierValues { factor = CITY_BOOST_PER_EVOLUTION * (e + 1) })],
    };

    static Resp.GuardianSkill BattleSkill(Shr.ModifierTarget target) => new()
    {
        id = GuardianKind.SkillId(target),
        target = target,
        values = [.. Enumerable.Range(1, GuardianTable.HIGHEST_LEVEL).Select(l => new Shr.ModifierValues { factor = BATTLE_BOOST_PER_LEVEL * l })],
    };

    static string[] Purposes(Resp.GuardianType type) => type switch
    {
        Resp.GuardianType.GuardianType_ASSASSIN => ["HUNTING", "SPEED"],
        Resp.GuardianType.GuardianType_HEALER => ["BATTLE_DEFENSE", "HEALING"],
        Resp.GuardianType.GuardianType_SIEGE => ["SIEGE", "GATHERING"],
        Resp.GuardianType.GuardianType_ELEMENTAL => ["BATTLE_ATTACK", "CITY_GROWTH"],
        _ => ["BATTLE_ATTACK", "CITY_DEFENSE"],
    };
}
