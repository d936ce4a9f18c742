/*
 * Turns the bonus lists of the server into one list per VIP level and compares each level with the
 * one below to mark what is new, improved or still locked. Initialize must run first, since the
 * getters only read what it has built. The same pass records the levels at which march bonuses
 * appear or grow.
 */
using Tarvenor.Vocabulary.Converters;

namespace Tarvenor.Model.Vip;

/// <summary>What each VIP level brings, and which level brings something first.</summary>
public sealed class VipFeatures
{
    readonly List<List<VipModifier>> m_modifiersByLevel = [];
    readonly Dictionary<UiModifierTarget, int> m_modifierToLevelCache = [];
    /// <summary>
    /// Levels in ascending order, because Initialize walks upwards. With amounts of 1, 1 and 2 at
    /// levels 2, 3 and 4, and none at level 1, this holds 2 and 4, so index 1 gives level 4.
    /// </summary>
    readonly List<int> m_marchAmountVipLevels = [];
    readonly List<int> m_marchPresetVipLevels = [];

    /// <summary>Levels count from 1. One that does not fit into the list is left out.</summary>
    public void Initialize(List<Resp.VipBonusDataList> bonusDataLists)
    {
        m_modifiersByLevel.Clear();
        m_modifierToLevelCache.Clear();
        m_marchAmountVipLevels.Clear();
        m_marchPresetVipLevels.Clear();
        // One empty list per record comes first, so that records can arrive in any order: level 3
        // fills index 2.
        m_modifiersByLevel.AddRange(bonusDataLists.Select(_ => new List<VipModifier>()));
        Records.Apply(this, bonusDataLists,
            list => m_modifiersByLevel.ElementAtOrDefault(list.level - 1)?.AddRange(list.bonuses.SelectMany(bonus => bonus.modifiers).Select(Read)));
        // Level 1 has nothing below it and keeps the state None. The order must ascend: locked
        // entries go into the level below, which has already been walked, so they are never marked
        // themselves and the list being enumerated does not change.
        for (int level = 2; level <= m_modifiersByLevel.Count; level++)
            foreach (var modifier in m_modifiersByLevel[level - 1]) Mark(modifier, level);
    }

    public void GetVipModifierList(int level, List<VipModifier> outList, bool ignoreLocked)
    {
        outList.Clear();
        outList.AddRange(OfLevel(level).Where(modifier => !ignoreLocked || modifier.FeatureState != VipFeatureState.Locked));
    }

    public VipModifier? GetVipModifier(int level, UiModifierTarget target, bool ignoreLocked)
    {
        // The search includes locked entries, and the filter comes after it.
        var modifier = OfLevel(level).Find(m => m.ModifierTarget == target);
        return ignoreLocked && modifier?.FeatureState == VipFeatureState.Locked ? null : modifier;
    }

    /// <summary>-1 if level 1 already has the bonus, or no level does.</summary>
    public int GetUnlockLevel(UiModifierTarget target) => m_modifierToLevelCache.GetValueOrDefault(target, -1);
    public int GetUnlockLevelForMarchPreset(int index) => LevelAt(m_marchPresetVipLevels, index);
    public int GetUnlockLevelForAdditionalMarch(int index) => LevelAt(m_marchAmountVipLevels, index);

    static int LevelAt(List<int> levels, int index) => index >= 0 && index < levels.Count ? levels[index] : -1;

    static VipModifier Read(Resp.VipModifier modifier) => new()
    {
        ModifierTarget = UiEnumHelper.Convert(modifier.target),
        AbsoluteBonus = modifier.values?.summand ?? 0,
        RelativeBonus = modifier.values?.factor ?? 0,
    };

    /// <summary>
    /// A level outside the list yields a new empty list, so adding to that result would be lost.
    /// Mark passes at least 1.
    /// </summary>
    List<VipModifier> OfLevel(int level) => m_modifiersByLevel.ElementAtOrDefault(level - 1) ?? [];

    /// <summary>A bonus that is new at this level is also added to the previous level's list, as locked.</summary>
    void Mark(VipModifier modifier, int level)
    {
        var target = modifier.ModifierTarget;
        if (GetVipModifier(level - 1, target, ignoreLocked: false) is { } previous)
        {
            // An equal or smaller bonus keeps the state None and adds no march level.
            if (!modifier.IsImproved(previous)) return;
            modifier.FeatureState = VipFeatureState.Improved;
        }
        else
        {
            modifier.FeatureState = VipFeatureState.New;
            OfLevel(level - 1).Add(new() { ModifierTarget = target, FeatureState = VipFeatureState.Locked });
            m_modifierToLevelCache[target] = level;
        }
        if (target == UiModifierTarget.MarchAmount) m_marchAmountVipLevels.Add(level);
        if (target == UiModifierTarget.MarchPreset) m_marchPresetVipLevels.Add(level);
    }
}
