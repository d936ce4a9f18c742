/*
 * Holds the relative and absolute effect on one target, with a second pair of sums for what gear
 * adds to it. One constructor takes a skill's values, the other a gear modifier. A caller can test
 * a gear modifier with CanBeCombined, add its record through AddAdditionalValues, and call
 * UnlockThroughGear if the skill is not learned. GetRelative and GetAbsolute then choose between
 * the pairs by the flags. The adding methods do not compare targets, so that is up to the caller.
 */
using Tarvenor.Model.Gear;
using Tarvenor.Services.Assets;
using Tarvenor.Vocabulary.Converters;

namespace Tarvenor.Ui.Data.Modifiers;

/// <summary>What a guardian's skill or a piece of gear does for one target, as screens list it. Gear adds to the skills that the guardian has.</summary>
public sealed class ModifierData
{
    readonly UiModifierTarget m_uiModifierTarget;
    float m_relative;
    float m_absolute;
    /// <summary>
    /// Kept apart from the own values, because an unlearned skill that gear unlocks must show the
    /// gear's share alone.
    /// </summary>
    float m_relative_additional;
    float m_absolute_additional;

    public ModifierData(float relative, float absolute, UiModifierTarget target, bool isLocked, bool isCityModifier)
    {
        m_relative = relative;
        m_absolute = absolute;
        m_uiModifierTarget = target;
        m_isLocked = isLocked;
        m_isCityModifier = isCityModifier;
        // The kind follows from the numbers: a relative part of about 0 makes the record absolute,
        // even if the absolute part is 0 too.
        m_isAbsolute = Maths.Approximately(relative, 0);
    }

    public ModifierData(GuardianGearModifier gear)
    {
        m_relative = gear.Factor;
        m_absolute = gear.Summand;
        m_uiModifierTarget = gear.Target;
        m_isCityModifier = GameAssetDatabaseManager.IsModifierTargetCityModifier(gear.Target);
    }

    public UiModifierTarget Target => m_uiModifierTarget;
    /// <summary>The guardian has not learned the skill yet.</summary>
    public bool m_isLocked { get; private set; }
    /// <summary>Counts in another record already, so that screens don't list it.</summary>
    public bool m_hasBeenCombined { get; set; }
    public bool m_isCityModifier { get; }
    public bool m_isAbsolute { get; set; }
    /// <summary>He has not learned it, but wears something that does the same.</summary>
    public bool m_isUnlockedThroughGear { get; private set; }

    public float GetBaseRelative() => m_relative;
    public float GetBaseAbsolute() => m_absolute;
    public float GetRelative() => Shown(m_relative, m_relative_additional);
    public float GetAbsolute() => Shown(m_absolute, m_absolute_additional);

    /// <summary>
    /// Changes the base values themselves. IsSkillModifier compares against these, so after a sum
    /// it no longer tests the values of the single skill.
    /// </summary>
    public void AddValues(ModifierData other) => (m_relative, m_absolute) = (m_relative + other.m_relative, m_absolute + other.m_absolute);
    /// <summary>
    /// Takes only the other record's own values, not what was added to that one.
    /// </summary>
    public void AddAdditionalValues(ModifierData gear) =>
        (m_relative_additional, m_absolute_additional) = (m_relative_additional + gear.m_relative, m_absolute_additional + gear.m_absolute);
    /// <summary>
    /// Clearing the lock matters, as Shown tests it first and would go on returning the own value.
    /// </summary>
    public void UnlockThroughGear() => (m_isUnlockedThroughGear, m_isLocked) = (true, false);

    public bool CanBeCombined(GuardianGearModifier gear) => gear.Target == m_uiModifierTarget && gear.IsAbsolute == m_isAbsolute;
    /// <summary>
    /// True if any one entry in the skill's values has both numbers. The comparison is approximate,
    /// to allow for float rounding.
    /// </summary>
    public bool IsSkillModifier(Resp.GuardianSkill skill) =>
        UiEnumHelper.Convert(skill.target) == m_uiModifierTarget
        && skill.values.Exists(each => Maths.Approximately(each.factor, m_relative) && Maths.Approximately(each.summand, m_absolute));

    /// <summary>
    /// The numbers must match exactly and the flags count too, so two records with equal effects
    /// differ once one of them is marked as combined.
    /// </summary>
    public bool Equals(ModifierData? other) => other != null
        && (m_uiModifierTarget, m_relative, m_absolute, m_relative_additional, m_absolute_additional)
            == (other.m_uiModifierTarget, other.m_relative, other.m_absolute, other.m_relative_additional, other.m_absolute_additional)
        && (m_isLocked, m_hasBeenCombined, m_isCityModifier, m_isAbsolute, m_isUnlockedThroughGear)
            == (other.m_isLocked, other.m_hasBeenCombined, other.m_isCityModifier, other.m_isAbsolute, other.m_isUnlockedThroughGear);

    /// <summary>
    /// With 0.10 of its own and 0.05 from gear, a locked skill shows 0.10, one unlocked through
    /// gear 0.05 and a learned one 0.15.
    /// </summary>
    float Shown(float own, float additional) => m_isLocked ? own : m_isUnlockedThroughGear ? additional : own + additional;
}
