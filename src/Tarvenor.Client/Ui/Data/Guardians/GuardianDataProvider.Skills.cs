/*
 * Answers which skills a kind has, which of them are active or locked at an evolution, and what
 * they add to a modifier target. Skills are addressed by their index in the definition, where city
 * boosts and battle skills share one list. `GetModifierValueOfActiveSkillByTargetType` joins the
 * parts: it collects the active indices, keeps those with the wanted target, and adds their values
 * and those of the gear.
 */
using Tarvenor.Rules;
using Tarvenor.Ui.Data.Modifiers;
using Tarvenor.Vocabulary.Converters;

namespace Tarvenor.Ui.Data.Guardians;

/// <summary>What guardians can do.</summary>
public sealed partial class GuardianDataProvider
{
    /// <summary>
    /// Reused by `GetModifierValueOfActiveSkillByTargetType` to save a new list for each call. Its
    /// content means nothing between calls, so don't hand it out.
    /// </summary>
    readonly List<int> m_skillIndexList = new(4);

    public int GetBattleSkillCount(string guardianId) => DataOf(guardianId)?.skills.Count(skill => !skill.isCityBoost) ?? 0;
    public bool IsCityBoost(string guardianId, int skillIndex) => SkillOf(guardianId, skillIndex) is { isCityBoost: true };

    public bool GetSkillType(string guardianId, int index, out string? skillId) => (skillId = SkillOf(guardianId, index)?.id) != null;
    public bool GetSkillModifierTarget(string guardianId, int index, out UiModifierTarget target) => TargetOf(SkillOf(guardianId, index), out target);
    public bool GetSkillModifierTarget(string guardianId, string skillId, out UiModifierTarget target) =>
        TargetOf(DataOf(guardianId)?.skills.Find(skill => skill.id == skillId), out target);

    public bool GetSkillModifier(string guardianId, int skillIndex, int modifierIndex, int evolution, out float absolute, out float relative)
    {
        var values = SkillOf(guardianId, skillIndex) is { } skill ? GuardianRules.SkillValues(skill, modifierIndex, evolution) : null;
        (absolute, relative) = (values?.summand ?? 0, values?.factor ?? 0);
        return values != null;
    }

    /// <summary>
    /// Appends without clearing; a caller that reuses a list has to empty it first.
    /// </summary>
    public void GetActiveSkillIndices(string guardianId, int evolution, List<int> indices, bool excludeCitySkills)
    {
        if (DataOf(guardianId) is { } kind) GuardianRules.AddActiveSkills(kind, evolution, indices, excludeCitySkills);
    }

    public void GetActiveSkillIndices(GuardianDataValues values, List<int> indices, bool excludeCitySkills)
    {
        if (values.m_id != null) GetActiveSkillIndices(values.m_id, values.m_evolution, indices, excludeCitySkills);
    }

    /// <summary>All skills of a guardian that is not summoned are locked, the city boosts too.</summary>
    public bool GetLockedSkillIndices(long uniqueId, string guardianId, List<int> indices)
    {
        if (DataOf(guardianId)?.skills is not { } skills) return false;
        int evolution = GetEvolution(uniqueId), learned = 0;
        // `learned` counts battle skills only, since `&&` stops before it at a city boost. At
        // evolution 1 the first two battle skills (0 and 1) stay open, and the third (2 > 1) is
        // locked.
        for (int i = 0; i < skills.Count; i++)
            if (evolution < 0 || !skills[i].isCityBoost && learned++ > evolution) indices.Add(i);
        return true;
    }

    public bool GetModifierValueOfActiveSkillByTargetType(GuardianDataValues values, UiModifierTarget target, out float absolute, out float relative)
    {
        (absolute, relative) = (0, 0);
        m_skillIndexList.Clear();
        GetActiveSkillIndices(values, m_skillIndexList, excludeCitySkills: false);
        foreach (int index in m_skillIndexList)
        {
            if (!GetSkillModifierTarget(values.m_id!, index, out var changed) || changed != target) continue;
            // Levels count from 1 and the modifier index from 0, hence `m_level - 1`.
            GetSkillModifier(values.m_id!, index, values.m_level - 1, values.m_evolution, out float summand, out float factor);
            (absolute, relative) = (absolute + summand, relative + factor);
        }
        // The values carry no unique id, so the gear is that of the player's own guardian of this
        // kind.
        if (values.m_id != null && FeatureFlagDataProvider.IsCraftingEnabled())
            foreach (var gear in GuardianGearDataProvider.GetEquippedGearList(GetUniqueIdOwn(values.m_id)))
                foreach (var modifier in gear.Modifiers)
                    if (modifier.Target == target) (absolute, relative) = (absolute + modifier.Summand, relative + modifier.Factor);
        // Summands or factors that cancel each other out count as nothing too.
        return absolute != 0 || relative != 0;
    }

    /// <summary>
    /// Gives the place among the battle skills, counted from 1: the third one has index 2 and gives
    /// 3, while `GetEvolution` is 2 when it opens. City boosts are filtered out so that they don't
    /// shift the count. A modifier that matches no battle skill, or an unknown kind, gives 1.
    /// </summary>
    public int GetRequiredEvolutionLevel(string guardianId, ModifierData modifier) =>
        1 + Math.Max(0, DataOf(guardianId)?.skills.FindAll(skill => !skill.isCityBoost).FindIndex(modifier.IsSkillModifier) ?? 0);
    public bool HasBaseSkill(string guardianId, ModifierData modifier) => DataOf(guardianId)?.skills.Exists(modifier.IsSkillModifier) == true;

    Resp.GuardianSkill? SkillOf(string guardianId, int index) => DataOf(guardianId)?.skills.ElementAtOrDefault(index);

    static bool TargetOf(Resp.GuardianSkill? skill, out UiModifierTarget target)
    {
        // The out value has to be set in both cases; `Invalid` goes with the result false.
        target = skill == null ? UiModifierTarget.Invalid : UiEnumHelper.Convert(skill.target);
        return skill != null;
    }
}
