/*
 * Shows what a march would be worth with a chosen guardian by passing that guardian's bonuses to
 * the troop and march providers as a modifier extension. Initialize must come first. Each troop or
 * size query then clears the shared extension, finds the modifier targets that matter, adds the
 * guardian's bonus for each and asks the provider, which reads the extension during that call.
 * Because the extension and the target list are shared, queries must not overlap. The guardian's
 * own stats and the boost check do not use the extension.
 */
using Tarvenor.Services.Logging;
using Tarvenor.Ui.Data.Guardians;
using Tarvenor.Ui.Data.Modifiers;
using Tarvenor.Ui.Data.Troops;
using Tarvenor.Ui.Widgets.Values;

namespace Tarvenor.Ui.Data.Marches;

/// <summary>Computes what troops and their guardian are worth on a march that is still being set up. Called for each kind of troop at each refresh,
/// so it allocates nothing.</summary>
public sealed class MarchStatCalculator
{
    /// <summary>
    /// Must stay above s_boosts: static fields are set in the order of the text, and FindBoosts
    /// reads this table while s_boosts is being built. March speed is handled apart, and
    /// construction points have no entry, so a guardian adds no modifiers to them here.
    /// </summary>
    static readonly Dictionary<UiTroopStat, UiValue.DataType> s_values = new()
    {
        [UiTroopStat.BattleDamage] = UiValue.DataType.TroopFieldDamage,
        [UiTroopStat.SiegeDamage] = UiValue.DataType.TroopSiegeDamage,
        [UiTroopStat.Defense] = UiValue.DataType.TroopShield,
        [UiTroopStat.Loot] = UiValue.DataType.TroopLootCapacity,
    };

    /// <summary>What changes a stat of any kind of troop.</summary>
    static readonly Dictionary<UiTroopStat, UiModifierTarget[]> s_boosts = Enum.GetValues<UiTroopStat>().ToDictionary(stat => stat, FindBoosts);

    readonly MarchSetupModifierExtension m_modifierExtension = new();
    /// <summary>
    /// Refilled for each query in place of a new list.
    /// </summary>
    readonly List<UiModifierTarget> m_modifierTargetsTmpList = [];

    ITroopDataProvider m_troopDataProvider = null!;
    IGuardianDataProvider m_guardianDataProvider = null!;
    IMarchDataProvider m_marchDataProvider = null!;

    public void Initialize(ITroopDataProvider troopDataProvider, IGuardianDataProvider guardianDataProvider, IMarchDataProvider marchDataProvider) =>
        (m_troopDataProvider, m_guardianDataProvider, m_marchDataProvider) = (troopDataProvider, guardianDataProvider, marchDataProvider);

    /// <summary>-1 for a stat that marches do not have.</summary>
    public float GetSingleTroopStatValue(UiTroopStat stat, UiTroopId troopType, GuardianDataValues guardianValues)
    {
        // Has to run before the switch, since all the getters below read the extension that it
        // fills.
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
        // The target type is needed twice: here to choose which of the guardian's bonuses count,
        // and below for the provider's own modifiers.
        GetAdditionalModifiersByTroopStat(UiTroopStat.Loot, troopType, guardianValues, targetType);
        return m_troopDataProvider.GetLoot(troopType, m_modifierExtension, targetType);
    }

    /// <summary>What the guardian himself adds. He carries nothing and slows nobody down.</summary>
    public float GetGuardianStatValue(UiTroopStat stat, string guardianType)
    {
        // Most of the getters need both this id and the type; construction points go by the id
        // alone.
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

    /// <summary>
    /// Says whether the guardian changes the stat for at least one kind of troop, not for a
    /// particular one, because s_boosts joins the targets of all kinds.
    /// </summary>
    public bool IsStatBoostedByGuardian(UiTroopStat stat, GuardianDataValues guardianValues)
    {
        if (guardianValues.m_id == null) return false;
        foreach (var target in s_boosts[stat])
        {
            GetGuardianModifiersSum(guardianValues, target, out float absolute, out float relative);
            // One value other than zero is enough, so a purely relative bonus of 0.1 counts, and
            // so would a negative one.
            if (absolute != 0 || relative != 0) return true;
        }
        return false;
    }

    public int GetMaxMarchSize(GuardianDataValues guardianValues)
    {
        // Removes the bonuses that an earlier stat query left behind; only the guardian's march
        // size is added.
        m_modifierExtension.ClearAdditionalModifiers();
        AddGuardianModifier(guardianValues, UiModifierTarget.MarchSize);
        return m_marchDataProvider.GetMaxMarchArmySize(extension: m_modifierExtension);
    }

    void GetAdditionalModifiersByTroopStat(
        UiTroopStat stat, UiTroopId troopType, GuardianDataValues guardianValues, WmEntityType targetType = WmEntityType.None)
    {
        m_modifierExtension.ClearAdditionalModifiers();
        UpdateAdditionalModifierTargets(m_modifierTargetsTmpList, stat, troopType, targetType);
        foreach (var target in m_modifierTargetsTmpList) AddGuardianModifier(guardianValues, target);
    }

    /// <summary>
    /// Adds an entry even if both values are zero, as they are without a guardian.
    /// </summary>
    void AddGuardianModifier(GuardianDataValues guardianValues, UiModifierTarget target)
    {
        GetGuardianModifiersSum(guardianValues, target, out float absolute, out float relative);
        m_modifierExtension.AddAdditionalModifier(target, absolute, relative);
    }

    void GetGuardianModifiersSum(GuardianDataValues guardianValues, UiModifierTarget target, out float absolute, out float relative)
    {
        (absolute, relative) = (0, 0);
        // Without a guardian the provider is not asked and both values stay zero.
        if (guardianValues.m_id != null) m_guardianDataProvider.GetModifierValueOfActiveSkillByTargetType(guardianValues, target, out absolute, out relative);
    }

    /// <summary>The troops' providers ask for the same targets. All kinds of troops share that of the speed.</summary>
    static void UpdateAdditionalModifierTargets(List<UiModifierTarget> results, UiTroopStat stat, UiTroopId troop, WmEntityType targetType = WmEntityType.None)
    {
        results.Clear();
        // A stat that is neither the speed nor in s_values leaves the list empty.
        if (stat == UiTroopStat.MarchSpeed) results.Add(UiModifierTarget.ArmySpeed);
        else if (s_values.TryGetValue(stat, out var value)) ModifierMappings.GetAffectingModifers(troop, value, results, targetType);
    }

    /// <summary>
    /// Runs once for each stat when the class is first used. The set drops targets shared by
    /// several kinds of troops, so that each is checked once.
    /// </summary>
    static UiModifierTarget[] FindBoosts(UiTroopStat stat)
    {
        var (all, ofTroop) = (new HashSet<UiModifierTarget>(), new List<UiModifierTarget>());
        foreach (var troop in Enum.GetValues<UiTroopId>())
        {
            UpdateAdditionalModifierTargets(ofTroop, stat, troop);
            all.UnionWith(ofTroop);
        }
        return [.. all];
    }
}
