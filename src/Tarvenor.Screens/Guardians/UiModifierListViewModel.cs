/*
 * Builds the bonus list in stages that depend on each other. Gear is merged by target first, then
 * the locked and the active skills are read into lists of their own. Gear next unlocks matching
 * locked skills, its values are added to the unlocked ones, and ConcatModifiers puts the groups in
 * order while leaving out what was absorbed. Battle reports take a shorter path with recorded
 * values and no locked skills. CanBeCombined is the one test of whether two bonuses belong
 * together.
 */
using Tarvenor.Model.Gear;
using Tarvenor.Ui.Data.Flags;
using Tarvenor.Ui.Data.Gear;
using Tarvenor.Ui.Data.Guardians;
using Tarvenor.Ui.Data.Modifiers;
using Tarvenor.Ui.Data.Reports;
using static Tarvenor.Vocabulary.UiModifierTarget;

namespace Tarvenor.Ui.Screens.Guardians;

/// <summary>Merges a guardian's skills and gear into one list of bonuses: for the city first, then for battles, and what is still locked last.</summary>
public sealed class UiModifierListViewModel
{
    static readonly IReadOnlyList<GuardianGear> s_noGear = [];

    /// <summary>
    /// Shared between the provider calls that fill it and CreateModifiers, which reads it. It has
    /// to be cleared and filled right before each CreateModifiers call.
    /// </summary>
    readonly List<int> m_skillIndexList = [];

    [Inject] public IGuardianDataProvider GuardianDataProvider { get; set; }
    [Inject] public IGuardianGearDataProvider GuardianGearDataProvider { get; set; }
    [Inject] public IFeatureFlagDataProvider FeatureFlagDataProvider { get; set; }

    /// <summary>The bonuses of a guardian that the player has met.
    /// Gear with the same bonus as a locked skill unlocks it, and then only the gear's value counts.</summary>
    public List<ModifierData> GetModifiers(string guardianId, long uniqueId, bool showOnlyUnlocked, bool showCitySkills, bool showBattleSkills)
    {
        bool IsIncluded(bool isForCity) => isForCity ? showCitySkills : showBattleSkills;
        // With crafting switched off, gear adds nothing and unlocks nothing.
        var worn = FeatureFlagDataProvider.IsCraftingEnabled() ? GuardianGearDataProvider.GetEquippedGearList(uniqueId) : s_noGear;
        var gear = CreateModifiersFromGear(worn, IsIncluded);
        var values = GuardianDataProvider.GetGuardianValuesByUniqueId(uniqueId);

        m_skillIndexList.Clear();
        GuardianDataProvider.GetLockedSkillIndices(uniqueId, guardianId, m_skillIndexList);
        var locked = CreateModifiers(values, guardianId, isLocked: true, IsIncluded);
        // The locked indices can be dropped here because CreateModifiers has already turned them
        // into a finished list.
        m_skillIndexList.Clear();
        GuardianDataProvider.GetActiveSkillIndices(values, m_skillIndexList, excludeCitySkills: false);
        var unlocked = CreateModifiers(values, guardianId, isLocked: false, IsIncluded);

        // Has to run before the combining step, which looks only at the unlocked list: a skill
        // that gear has just unlocked must be in there to receive the gear's values.
        UnlockLockedModifiersThroughGearModifiers(locked, gear, unlocked);
        CombineGearModifiersWithUnlockedModifiers(gear, unlocked);
        return ConcatModifiers(unlocked, gear, showOnlyUnlocked ? [] : locked);
    }

    /// <summary>The bonuses of a guardian as a battle report recorded them.</summary>
    /// <param name="combineModifiersWithSkills">False for the bonuses of the gear alone.</param>
    public List<ModifierData> GetModifiers(ReportGuardian guardian, bool combineModifiersWithSkills)
    {
        // Reports keep only battle bonuses, so city gear is filtered out here.
        var gear = CreateModifiersFromGear(guardian.gear, static isForCity => !isForCity);
        if (!combineModifiersWithSkills) return gear;
        List<ModifierData> skills = [.. (guardian.skills ?? []).Select(skill => CreateModifierFromReportGuardianSkill(guardian.type, skill))];
        CombineGearModifiersWithUnlockedModifiers(gear, skills);
        return ConcatModifiers(skills, gear, []);
    }

    /// <summary>Multiplies a bonus per unit for a whole march.</summary>
    public static float GetAbsoluteModifierBonus(ModifierData modifier, IGuardianSkillValueProvider march) =>
        modifier.GetAbsolute() * GetMultiplierValueByModifierTarget(modifier.Target, march);

    /// <summary>
    /// A bonus of 2 for a march of 100 becomes 200 in the default case. The damage types in the
    /// first case scale with troop dominance instead, and the fortification targets give 0 whatever
    /// the march.
    /// </summary>
    static float GetMultiplierValueByModifierTarget(UiModifierTarget target, IGuardianSkillValueProvider march) => target switch
    {
        FireDamage or IceDamage or EarthDamage or ThunderDamage or VenomDamage => march.GetTotalTroopDominance(),
        FortificationDamage or FortificationDefense => 0,
        UndeadLootCapacity => march.GetTotalUndeadAmount(),
        _ => march.GetCurrentMarchSize(),
    };

    /// <summary>Adds up equal bonuses of several pieces. A relative and an absolute bonus for the same target are kept apart.</summary>
    static List<ModifierData> CreateModifiersFromGear(IReadOnlyList<GuardianGear>? worn, Func<bool, bool> isIncluded)
    {
        List<ModifierData> made = [];
        foreach (var modifier in (worn ?? []).SelectMany(gear => gear.Modifiers))
        {
            var data = new ModifierData(modifier) { m_isAbsolute = modifier.IsAbsolute };
            if (!isIncluded(data.m_isCityModifier)) continue;
            // Two pieces with 5 and 3 for the same target end up as one entry of 8, while a
            // relative bonus for that target gets its own entry.
            if (made.Find(other => CanBeCombined(other, data)) is { } same) same.AddValues(data);
            else made.Add(data);
        }
        // The sort is stable, so entries with an equal target stay in the order in which the gear
        // listed them.
        return [.. made.OrderByDescending(data => data.Target)];
    }

    List<ModifierData> CreateModifiers(GuardianDataValues values, string guardianId, bool isLocked, Func<bool, bool> isIncluded)
    {
        List<ModifierData> made = [];
        // The provider takes a level index from 0, so level 1 becomes 0. Negative results are
        // raised to 0 as well.
        int levelIndex = Math.Max(0, values.m_level - 1), evolution = Math.Max(0, values.m_evolution);
        foreach (int index in m_skillIndexList)
        {
            bool isForCity = GuardianDataProvider.IsCityBoost(guardianId, index);
            // Skills without a modifier target are skipped, since there would be nothing to group
            // or label them by.
            if (!isIncluded(isForCity) || !GuardianDataProvider.GetSkillModifierTarget(guardianId, index, out var target)) continue;
            GuardianDataProvider.GetSkillModifier(guardianId, index, levelIndex, evolution, out float absolute, out float relative);
            made.Add(new(relative, absolute, target, isLocked, isForCity));
        }
        return made;
    }

    ModifierData CreateModifierFromReportGuardianSkill(string guardianId, ReportGuardianSkill skill)
    {
        GuardianDataProvider.GetSkillModifierTarget(guardianId, skill.skillType, out var target);
        // The recorded values are used as they are, without a lookup by level. Marking them as
        // battle bonuses matches the gear filter for reports; otherwise CanBeCombined would reject
        // each pair.
        return new(skill.percent, skill.summand, target, isLocked: false, isCityModifier: false);
    }

    static void UnlockLockedModifiersThroughGearModifiers(List<ModifierData> locked, List<ModifierData> gear, List<ModifierData> unlocked)
    {
        foreach (var skill in locked.Where(skill => gear.Exists(piece => CanBeCombined(skill, piece))))
        {
            skill.UnlockThroughGear();
            // The skill is now in both lists. ConcatModifiers takes from the locked list only
            // entries still flagged as locked, which keeps an unlocked one from being listed
            // twice.
            unlocked.Add(skill);
        }
    }

    static void CombineGearModifiersWithUnlockedModifiers(List<ModifierData> gear, List<ModifierData> unlocked)
    {
        foreach (var piece in gear)
            foreach (var skill in unlocked.Where(skill => CanBeCombined(skill, piece)))
            {
                skill.AddAdditionalValues(piece);
                // Marks the piece as absorbed, so that ConcatModifiers does not list it a second
                // time beside the skill. A piece that matches no skill keeps its own row.
                piece.m_hasBeenCombined = true;
            }
    }

    /// <summary>
    /// Within the city and the battle group, skills come before the gear that stands alone. Locked
    /// entries are not split by kind.
    /// </summary>
    static List<ModifierData> ConcatModifiers(List<ModifierData> unlocked, List<ModifierData> gear, List<ModifierData> locked) =>
    [
        .. unlocked.Where(skill => skill.m_isCityModifier),
        .. gear.Where(piece => piece is { m_isCityModifier: true, m_hasBeenCombined: false }),
        .. unlocked.Where(skill => !skill.m_isCityModifier),
        .. gear.Where(piece => piece is { m_isCityModifier: false, m_hasBeenCombined: false }),
        .. locked.Where(skill => skill.m_isLocked),
    ];

    /// <summary>
    /// Target, city or battle, and absolute or relative must all agree: 10 percent and a flat 10
    /// for one target remain separate.
    /// </summary>
    static bool CanBeCombined(ModifierData a, ModifierData b) =>
        (a.Target, a.m_isCityModifier, a.m_isAbsolute) == (b.Target, b.m_isCityModifier, b.m_isAbsolute);
}
