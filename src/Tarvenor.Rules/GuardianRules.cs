namespace Tarvenor.Rules;

/// <summary>Calculates the costs, growth, skills and power of guardians from their definitions.</summary>
public static class GuardianRules
{
    /// <summary>The evolution of a guardian that has not been summoned.</summary>
    public const int NOT_SUMMONED = -1;

    static readonly Resp.GuardianLevel s_noStats = new();

    /// <summary>Returns the costs of summoning or of the next evolution in material; -1 at the highest evolution.</summary>
    public static int NextMaterial(Resp.GuardianData kind, int evolution) =>
        evolution >= NOT_SUMMONED && evolution + 1 < kind.costsPerEvolution.Count ? kind.costsPerEvolution[evolution + 1] : -1;

    /// <summary>Returns level and experience after a gain. Experience beyond the highest level is lost.</summary>
    public static (int Level, int Xp) AfterGain(Resp.GuardianData kind, int level, long xp)
    {
        while (level < kind.stats.Count && xp >= kind.stats[level].xpPerLevel) xp -= kind.stats[level++].xpPerLevel;
        return (level, level < kind.stats.Count ? (int)xp : 0);
    }

    /// <summary>For a level outside the table, returns the nearest entry.</summary>
    public static Resp.GuardianLevel Stats(Resp.GuardianData? kind, int level) =>
        kind?.stats is { Count: > 0 } stats ? stats[Math.Clamp(level, 1, stats.Count) - 1] : s_noStats;

    /// <summary>Returns the power without gear. Halves are rounded to the even number.</summary>
    public static long Power(Resp.GuardianData kind, int level, int evolution) =>
        (long)Math.Round((double)kind.powerModifierPerEvolution.ElementAtOrDefault(evolution) * Stats(kind, level).power, MidpointRounding.ToEven);

    /// <summary>Adds the indices of all city boosts, which are always active, and of one battle skill per evolution.</summary>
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

    /// <summary>Battle skills depend on the level, city boosts on the evolution. Returns null if the skill has no such entry.</summary>
    /// <param name="levelIndex">The level minus one.</param>
    public static Shr.ModifierValues? SkillValues(Resp.GuardianSkill skill, int levelIndex, int evolution) =>
        skill.values.ElementAtOrDefault(skill.isCityBoost ? evolution : levelIndex);

    /// <summary>The price in daggers.</summary>
    public static int SacrificeCost(int level, int evolution) => level * (evolution + 1);
}
