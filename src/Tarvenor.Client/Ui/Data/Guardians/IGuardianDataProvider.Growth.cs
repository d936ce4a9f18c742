using Tarvenor.Ui.Data.Modifiers;

namespace Tarvenor.Ui.Data.Guardians;

/// <summary>Levels, evolutions and skills. A guardian learns one skill for battles with each evolution;
/// what he does for the city he can from the beginning.</summary>
public partial interface IGuardianDataProvider
{
    int GetLevel(long uniqueId);
    int GetMaxLevel(string guardianId);
    bool IsAtMaxLevel(long uniqueId);
    int GetXp(long uniqueId);
    /// <summary>For the next level; 0 at the highest.</summary>
    float GetRequiredXp(long uniqueId);
    int GetRemainingXp(long uniqueId);
    /// <summary>From the level below; -1 beyond the highest level.</summary>
    int GetRequiredXpForLevel(string guardianId, int level);
    int MissingExperienceToMaxLevel(long uniqueId, string guardianId);
    int GetGainedLevelsForXpAmount(long uniqueId, string guardianId, int xp, out int leftOverXp);

    /// <summary>-1 before he is summoned.</summary>
    int GetEvolution(long uniqueId);
    int GetMaxEvolution(string guardianId);
    bool IsAtMaxEvolution(long uniqueId);
    int GetOwnedMaterial(string guardianId);
    /// <summary>To summon him or for his next evolution; -1 after the last one.</summary>
    int GetRequiredMaterial(long uniqueId, string guardianId);
    string GetRequiredMaterialType(string guardianId);
    string? GetGuardianIdMatchingMaterial(string resourceName);
    bool CanEvolve(string guardianId, long uniqueId);
    bool CanSummon(string guardianId, long uniqueId);
    bool CanSummonOrEvolve(string guardianId, long uniqueId);
    /// <summary>An empty text if there is none.</summary>
    string FindAnyEvolvableOrSummonableGuardian(out bool summonable);

    int GetBattleSkillCount(string guardianId);
    bool GetSkillType(string guardianId, int index, out string? skillId);
    bool GetSkillModifierTarget(string guardianId, int index, out UiModifierTarget target);
    bool GetSkillModifierTarget(string guardianId, string skillId, out UiModifierTarget target);
    /// <param name="modifierIndex">The level before, for a skill in battle.</param>
    bool GetSkillModifier(string guardianId, int skillIndex, int modifierIndex, int evolution, out float absolute, out float relative);
    bool IsCityBoost(string guardianId, int skillIndex);
    /// <summary>Adds to the list: first what he does for the city.</summary>
    void GetActiveSkillIndices(string guardianId, int evolution, List<int> indices, bool excludeCitySkills);
    void GetActiveSkillIndices(GuardianDataValues values, List<int> indices, bool excludeCitySkills);
    bool GetLockedSkillIndices(long uniqueId, string guardianId, List<int> indices);
    /// <summary>What his skills and his gear add up to. False if that is nothing.</summary>
    bool GetModifierValueOfActiveSkillByTargetType(GuardianDataValues values, UiModifierTarget target, out float absolute, out float relative);
    int GetRequiredEvolutionLevel(string guardianId, ModifierData modifier);
    bool HasBaseSkill(string guardianId, ModifierData modifier);
}
