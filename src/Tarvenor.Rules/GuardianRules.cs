namespace Tarvenor.Rules;

/// Calculates the costs, growth, skills and power of guardians from their definitions.
public static class GuardianRules
{
    /// The evolution of a guardian that has not been summoned.
    public const int NOT_SUMMONED = -1;

    static readonly Resp.GuardianLevel s_noStats = new();

    /// Returns the costs of summoning or of the next evolution in material; -1 at the highest evolution.
    public static int NextMaterial(Resp.GuardianData kind, int evolution) =>
        evolution >= NOT_SUMMONED && evolution + 1 < kind.costsPerEvolution.Count ? kind.costsPerEvolution[evolution + 1] : -1;

    /// Returns level and experience after a gain. Experience beyond the highest level is lost.
    public static (int Level, int Xp) AfterGain(Resp.GuardianData kind, int level, long xp)
    {
        while (level < kind.stats.Count && xp >= kind.stats[level].xpPerLevel) xp -= kind.stats[level++].xpPerLevel;
        return (level, level < kind.stats.Count ? (int)xp : 0);
    }

    /// For a level outside the table, returns the nearest entry.
    public static Resp.GuardianLevel Stats(Resp.GuardianData? kind, int level) =>
        kind?.stats is { Count: > 0 } stats ? stats[Math.Clamp(level, 1, stats.Count) - 1] : s_noStats;

    /// Returns the power without gear. Halves are rounded to the even number.
    public static long Power(Resp.GuardianData kind, int level, int evolution) =>
        (long)Math.Round((double)kind.powerModifierPerEvolution.ElementAtOrDefault(evolution) * Stats(kind, level).power, MidpointRounding.ToEven);

    /// Adds the indices of all city boosts, which are always active, and of one battle skill per evolution.
    public static void AddActiveSkills(Resp.GuardianData kind, int evolution, List<int> indices, bool excludeCitySkills)
    {
        var skills = kind.skills;
        for (int i = 0; i < skills.Count && !excludeCitySkills; i++)
            if (skills[i].isCityBoost) indices.Add(i);
        for (int i = 0, learned = 0; i < skills.Count && learned <= evolution; i++)
        {
            if (skills[i].isCityBoost) continue;
            indices.Add(i);
            learned++;
        }
    }

    /// Battle skills depend on the level, city boosts on the evolution. Returns null if the skill has no such entry.
    /// <param name="levelIndex">The level minus one.</param>
    public static Shr.ModifierValues? SkillValues(Resp.GuardianSkill skill, int levelIndex, int evolution) =>
        skill.values.ElementAtOrDefault(skill.isCityBoost ? evolution : levelIndex);

    /// The price in daggers.
    public static int SacrificeCost(int level, int evolution) => level * (evolution + 1);
}
