using Tarvenor.Services.Logging;
using Tarvenor.Ui.Data.Guardians;
using Tarvenor.Ui.Data.Troops;
using Tarvenor.Vocabulary.Converters;
using Tarvenor.WorldMap.Data;

namespace Tarvenor.Ui.Data.Marches;

/// Computes what troops and their guardian are worth on a march that is still being set up. Called for each kind of troop at each refresh,
/// so it allocates nothing.
public sealed class MarchStatCalculator
{
    /// What a guardian can change of each stat. Improvements of undead troops change all stats but the speed.
    static readonly Dictionary<UiTroopStat, UiModifierTarget> s_targets = new()
    {
        [UiTroopStat.BattleDamage] = UiModifierTarget.TroopFieldDamage,
        [UiTroopStat.SiegeDamage] = UiModifierTarget.TroopSiegeDamage,
        [UiTroopStat.Defense] = UiModifierTarget.TroopDefense,
        [UiTroopStat.Loot] = UiModifierTarget.LootCapacity,
        [UiTroopStat.MarchSpeed] = UiModifierTarget.ArmySpeed,
    };

    readonly MarchSetupModifierExtension m_modifierExtension = new();
    readonly List<UiModifierTarget> m_modifierTargetsTmpList = [];

    ITroopDataProvider m_troopDataProvider = null!;
    IGuardianDataProvider m_guardianDataProvider = null!;
    IMarchDataProvider m_marchDataProvider = null!;

    public void Initialize(ITroopDataProvider troopDataProvider, IGuardianDataProvider guardianDataProvider, IMarchDataProvider marchDataProvider) =>
        (m_troopDataProvider, m_guardianDataProvider, m_marchDataProvider) = (troopDataProvider, guardianDataProvider, marchDataProvider);

    /// -1 for a stat that marches do not have.
    public float GetSingleTroopStatValue(UiTroopStat stat, UiTroopId troopType, GuardianDataValues guardianValues)
    {
        GetAdditionalModifiersByTroopStat(stat, troopType, guardianValues);
        switch (stat)
        {
            case UiTroopStat.BattleDamage: return m_troopDataProvider.GetFieldBattleDamage(troopType, m_modifierExtension);
            case UiTroopStat.SiegeDamage: return m_troopDataProvider.GetSiegeBattleDamage(troopType, m_modifierExtension);
            case UiTroopStat.Defense: return m_troopDataProvider.GetProtection(troopType, m_modifierExtension);
            case UiTroopStat.Loot: return (float)m_troopDataProvider.GetLoot(troopType, m_modifierExtension);
            case UiTroopStat.MarchSpeed: return m_troopDataProvider.GetSpeed(troopType, m_modifierExtension);
            case UiTroopStat.ConstructionPoints: return (float)m_troopDataProvider.GetConstructionPoints(troopType, m_modifierExtension);
            default:
                Logger.Error(null, $"unsupported stat type {stat}");
                return -1;
        }
    }

    /// <param name="targetType">Some modifiers count only at certain targets.</param>
    public double GetSingleTroopLoot(UiTroopId troopType, GuardianDataValues guardianValues, WmEntityType targetType)
    {
        GetAdditionalModifiersByTroopStat(UiTroopStat.Loot, troopType, guardianValues);
        return m_troopDataProvider.GetLoot(troopType, m_modifierExtension, targetType);
    }

    /// What the guardian himself adds. He carries nothing and slows nobody down.
    public float GetGuardianStatValue(UiTroopStat stat, string guardianType)
    {
        long id = m_guardianDataProvider.GetUniqueIdOwn(guardianType);
        return stat switch
        {
            UiTroopStat.BattleDamage => m_guardianDataProvider.GetStatFieldDamage(id, guardianType),
            UiTroopStat.SiegeDamage => m_guardianDataProvider.GetStatSiegeDamage(id, guardianType),
            UiTroopStat.Defense => m_guardianDataProvider.GetStatProtection(id, guardianType),
            UiTroopStat.ConstructionPoints => (float)m_guardianDataProvider.GetConstructionPoints(id),
            _ => 0,
        };
    }

    public bool IsStatBoostedByGuardian(UiTroopStat stat, GuardianDataValues guardianValues)
    {
        if (guardianValues.m_id == null) return false;
        UpdateAdditionalModifierTargets(m_modifierTargetsTmpList, stat, includeModificationsByUndead: true);
        foreach (var target in m_modifierTargetsTmpList)
        {
            GetGuardianModifiersSum(guardianValues, target, out float absolute, out float relative);
            if (absolute != 0 || relative != 0) return true;
        }
        return false;
    }

    public int GetMaxMarchSize(GuardianDataValues guardianValues)
    {
        m_modifierExtension.ClearAdditionalModifiers();
        AddGuardianModifier(guardianValues, UiModifierTarget.MarchSize);
        return m_marchDataProvider.GetMaxMarchArmySize(extension: m_modifierExtension);
    }

    void GetAdditionalModifiersByTroopStat(UiTroopStat stat, UiTroopId troopType, GuardianDataValues guardianValues)
    {
        m_modifierExtension.ClearAdditionalModifiers();
        UpdateAdditionalModifierTargets(m_modifierTargetsTmpList, stat, UiEnumHelper.IsUndead(troopType));
        foreach (var target in m_modifierTargetsTmpList) AddGuardianModifier(guardianValues, target);
    }

    void AddGuardianModifier(GuardianDataValues guardianValues, UiModifierTarget target)
    {
        GetGuardianModifiersSum(guardianValues, target, out float absolute, out float relative);
        m_modifierExtension.AddAdditionalModifier(target, absolute, relative);
    }

    void GetGuardianModifiersSum(GuardianDataValues guardianValues, UiModifierTarget target, out float absolute, out float relative)
    {
        (absolute, relative) = (0, 0);
        if (guardianValues.m_id != null) m_guardianDataProvider.GetModifierValueOfActiveSkillByTargetType(guardianValues, target, out absolute, out relative);
    }

    static void UpdateAdditionalModifierTargets(List<UiModifierTarget> results, UiTroopStat stat, bool includeModificationsByUndead)
    {
        results.Clear();
        if (s_targets.TryGetValue(stat, out var target)) results.Add(target);
        if (!includeModificationsByUndead || stat == UiTroopStat.MarchSpeed) return;
        if (stat == UiTroopStat.Loot) results.Add(UiModifierTarget.UndeadLootCapacity);
        results.Add(UiModifierTarget.ImproveUndead);
    }
}
