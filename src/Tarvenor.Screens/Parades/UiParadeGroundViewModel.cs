/*
 * Gathers the statistics of the city's defence from the data providers and keeps them for the
 * parade ground's views, which share one instance. `RecalculateStats` reads the counts first, then
 * the guardian's shares, the relative bonuses and at last the totals, since the later steps use
 * the fields set by the earlier ones. It ends by raising `OnDataChanged`, and the getters only
 * read what was stored. Changing the tab raises the same event without a recalculation.
 */
using Tarvenor.Core;
using Tarvenor.Ui.Data.Buildings;
using Tarvenor.Ui.Data.Guardians;
using Tarvenor.Ui.Data.Modifiers;
using Tarvenor.Ui.Data.Troops;
using Tarvenor.Ui.Hud.Actions;
using Tarvenor.Vocabulary.Converters;
using static Tarvenor.Vocabulary.UiModifierTarget;

namespace Tarvenor.Ui.Screens.Parades;

/// <summary>The statistics of the army that defends the city, and the parade ground's current tab.
/// They change only when `RecalculateStats` is called.</summary>
public sealed class UiParadeGroundViewModel
{
    /// <summary>Infantry, cavalry and ranged troops, in this order.</summary>
    public const int RPS_GROUP_COUNT = 3;

    public static readonly UiModifierTarget[] ElementalProtections = [FireProtection, IceProtection, EarthProtection];

    /// <summary>
    /// `CalculateGuardian` gives each of these an entry in `m_guardianShares`, and
    /// `AddBattleSkills` accepts no other target.
    /// </summary>
    static readonly UiModifierTarget[] s_guardianAbsoluteModifierTargets = [FortificationDamage, FortificationDefense, TroopFieldDamage, TroopDefense];
    static readonly UiModifierTarget[] s_battleRelativeModiferTargets =
        [
            FortificationDamage, FortificationDefense, TroopElementalForce, TroopFieldDamage, TroopDefense,
            FireDamage, IceDamage, EarthDamage, ThunderDamage, VenomDamage,
        ];
    /// <summary>
    /// Serves two purposes: its keys lead from the guardian's element to a target, and its values
    /// define what `IsElementalDamage` accepts.
    /// </summary>
    static readonly Dictionary<UiGuardianElementalType, UiModifierTarget> s_modifierTargetsByElementalType = new()
    {
        [UiGuardianElementalType.Earth] = EarthDamage,
        [UiGuardianElementalType.Fire] = FireDamage,
        [UiGuardianElementalType.Ice] = IceDamage,
        [UiGuardianElementalType.Thunder] = ThunderDamage,
        [UiGuardianElementalType.Venom] = VenomDamage,
    };
    /// <summary>
    /// Passed for both the sum and its composition, so that the total and the rows of a popup leave
    /// out the same source.
    /// </summary>
    static readonly List<Shr.ModifierSource> s_excludedSources = [Shr.ModifierSource.ModifierSource_MARCH];

    readonly Dictionary<UiModifierTarget, float> m_modifierSums = [];
    /// <summary>
    /// The inner dictionaries are kept and refilled by later recalculations, so a composition
    /// handed out earlier changes with them.
    /// </summary>
    readonly Dictionary<UiModifierTarget, Dictionary<UiModifierSource, float>> m_modifierComposition = [];
    /// <summary>What the city's guardian adds to the total of each stat.</summary>
    readonly Dictionary<UiModifierTarget, float> m_guardianShares = [];
    /// <summary>
    /// The getter returns this very array, which each recalculation overwrites in place; callers
    /// must not change it. The same holds for the counts.
    /// </summary>
    readonly float[] m_rpsRatios = new float[RPS_GROUP_COUNT];
    readonly int[] m_rpsCounts = new int[RPS_GROUP_COUNT];
    readonly List<int> m_indexBuffer = [];
    Total m_siegeDefense, m_siegeDamage, m_mainDefense, m_mainDamage, m_elementalDamage;
    string m_guardianId = "";
    long m_guardianUniqueId;
    UiGuardianElementalType m_guardianElementalType = UiGuardianElementalType.Invalid;
    int m_fortificationCount, m_troopCount, m_maxFortificationCount;
    float m_totalElementalForce;
    UiModifierTarget m_bestElementalProtectionModifier;

    [Inject] public ITroopDataProvider TroopDataProvider { get; set; }
    [Inject] public IGuardianDataProvider GuardianDataProvider { get; set; }
    [Inject] public IModifierDataProvider ModifierDataProvider { get; set; }
    [Inject] public IBuildingDataProvider BuildingDataProvider { get; set; }

    /// <summary>Raised after a recalculation and after a change of the tab.</summary>
    public event Action? OnDataChanged;

    public ParadeGroundTabType TabType
    {
        get;
        set
        {
            // Setting the current tab again raises no event, so views that write the tab back
            // while refreshing cause no endless round of updates.
            if (value == field) return;
            field = value;
            NotifyDirty();
        }
    }

    public static bool IsElementalDamage(UiModifierTarget target) => s_modifierTargetsByElementalType.ContainsValue(target);

    public float[] GetRPSRatios() => m_rpsRatios;
    public int[] GetRPSCounts() => m_rpsCounts;
    public string GetGuardianId() => m_guardianId;
    public long GetGuardianUniqueId() => m_guardianUniqueId;
    public UiGuardianElementalType GetGuardianElementalType() => m_guardianElementalType;
    /// <summary>
    /// An element that is not in the table, such as `Invalid`, gives the enum's default value.
    /// </summary>
    public UiModifierTarget GetGuardianElementalDamageModifierTarget() => s_modifierTargetsByElementalType.GetValueOrDefault(m_guardianElementalType);
    public int GetFortificationCount() => m_fortificationCount;
    public int GetTroopCount() => m_troopCount;
    public int GetMaxFortificationCount() => m_maxFortificationCount;
    /// <summary>`Invalid` if no protection is positive.</summary>
    public UiModifierTarget GetBestElementalProtectionModifier() => m_bestElementalProtectionModifier;

    /// <summary>What the city guardian adds to a stat, without bonuses. They raise only the elemental damage.</summary>
    public float GetGuardianShare(UiModifierTarget target) => m_guardianShares.GetValueOrDefault(target);

    public float GetTotalSiegePhaseDefense(bool excludeModifier) => m_siegeDefense.Get(excludeModifier);
    public float GetTotalSiegePhaseDamage(bool excludeModifier) => m_siegeDamage.Get(excludeModifier);
    public float GetTotalMainPhaseDefense(bool excludeModifier) => m_mainDefense.Get(excludeModifier);
    public float GetTotalMainPhaseDamage(bool excludeModifier) => m_mainDamage.Get(excludeModifier);
    public float GetTotalMainPhaseElementalDamage(bool excludeModifier) => m_elementalDamage.Get(excludeModifier);

    /// <summary>The relative bonus of a stat. The bonus of an element's damage includes that of elemental force.</summary>
    public float GetModifierSum(UiModifierTarget target) =>
        m_modifierSums.GetValueOrDefault(target) + (IsElementalDamage(target) ? m_modifierSums.GetValueOrDefault(TroopElementalForce) : 0);

    /// <summary>Null for a target that the parade ground does not show.</summary>
    public IReadOnlyDictionary<UiModifierSource, float>? GetModifierComposition(UiModifierTarget target) => m_modifierComposition.GetValueOrDefault(target);

    /// <summary>Returns the factor by which an absolute bonus of this target is multiplied.</summary>
    public float GetMultiplierValueByModifierTarget(UiModifierTarget target) =>
        IsElementalDamage(target) ? m_totalElementalForce : target is FortificationDamage or FortificationDefense ? m_fortificationCount : m_troopCount;

    public void NotifyDirty() => OnDataChanged?.Invoke();

    public void RecalculateStats()
    {
        var troops = TroopDataProvider;
        m_maxFortificationCount = BuildingDataProvider.GetStrongholdMaxTotalFortifications();
        m_totalElementalForce = troops.GetElementalForceOfAllTroopsInCity();
        m_troopCount = troops.GetTotalTroopAmountInCity();
        m_fortificationCount = troops.GetTotalFortificationsAmount();
        troops.GetRatiosForRockPaperScissors(out m_rpsRatios[0], out m_rpsCounts[0], out m_rpsRatios[1],
            out m_rpsCounts[1], out m_rpsRatios[2], out m_rpsCounts[2]);
        // Needs the troop and fortification counts from above, by which the guardian's absolute
        // bonuses are multiplied.
        CalculateGuardian();
        foreach (var target in s_battleRelativeModiferTargets) CalculateRelativeModifier(target);
        CalculateTroopElementalProtection();
        // The totals come last because they add the shares that `CalculateGuardian` has stored.
        m_siegeDefense = PhaseTotal(troops.GetTotalFortificationsDefense, FortificationDefense);
        m_siegeDamage = PhaseTotal(troops.GetTotalFortificationsDamage, FortificationDamage);
        m_mainDefense = PhaseTotal(troops.GetDefenseOfAllTroopsInCity, TroopDefense);
        m_mainDamage = PhaseTotal(troops.GetAttackOfAllTroopsInCity, TroopFieldDamage);
        m_elementalDamage = CalcElementalDamage();
        NotifyDirty();
    }

    /// <summary>The guardian fights only while it is summoned and at home.</summary>
    void CalculateGuardian()
    {
        var guardians = GuardianDataProvider;
        // Cleared before the early return below, so a guardian that is away or held leaves no
        // shares behind and `GetGuardianShare` gives 0.
        m_guardianShares.Clear();
        m_guardianId = guardians.GetCityGuardianName();
        bool exists = !string.IsNullOrEmpty(m_guardianId);
        m_guardianUniqueId = exists ? guardians.GetUniqueIdOwn(m_guardianId) : 0;
        // Set even if the guardian turns out not to fight, so the views still know its element
        // while it is on a march.
        m_guardianElementalType = exists ? guardians.GetGuardianElementalType(m_guardianId) : UiGuardianElementalType.Invalid;
        if (!exists || guardians.IsOnMarch(m_guardianUniqueId) || guardians.GetState(m_guardianUniqueId) != UiGuardianState.Summoned) return;

        // Has to run before the loop: it assigns the shares, while the loop adds to them.
        AddBattleSkills();
        foreach (var target in s_guardianAbsoluteModifierTargets)
        {
            ModifierDataProvider.GetModifier(UiEnumHelper.Convert(target), Shr.ModifierSource.ModifierSource_SACRIFICED_GUARDIAN, out _, out float boost);
            // The boost counts once for each unit. A boost of 5 for `FortificationDamage` adds
            // 1000 with 200 fortifications. The assignment also creates the entry of a target that
            // no skill has set.
            m_guardianShares[target] = m_guardianShares.GetValueOrDefault(target) + boost * GetMultiplierValueByModifierTarget(target);
        }
        // The `+=` would throw on a missing key; the loop above has given both targets an entry.
        m_guardianShares[TroopFieldDamage] += guardians.GetStatFieldDamage(m_guardianUniqueId, m_guardianId);
        m_guardianShares[TroopDefense] += guardians.GetStatProtection(m_guardianUniqueId, m_guardianId);
        // Assigned and not added, because neither the skills nor the loop write a share for an
        // element.
        if (GetGuardianElementalDamageModifierTarget() is not Invalid and var element)
            m_guardianShares[element] = guardians.GetStatElementalForce(m_guardianUniqueId, m_guardianId);
    }

    /// <summary>Of two skills with the same target, the later one counts.</summary>
    void AddBattleSkills()
    {
        var guardians = GuardianDataProvider;
        int evolution = guardians.GetEvolution(m_guardianUniqueId);
        // Level 1 uses index 0, and the lower limit keeps level 0 from giving -1.
        int modifierIndex = Math.Max(guardians.GetLevel(m_guardianUniqueId) - 1, 0);
        m_indexBuffer.Clear();
        guardians.GetActiveSkillIndices(m_guardianId, evolution, m_indexBuffer, excludeCitySkills: true);
        foreach (int skill in m_indexBuffer)
        {
            // Skips skills that have no target or one outside the four absolute stats.
            if (!guardians.GetSkillModifierTarget(m_guardianId, skill, out var target) || !s_guardianAbsoluteModifierTargets.Contains(target)) continue;
            guardians.GetSkillModifier(m_guardianId, skill, modifierIndex, evolution, out float absolute, out _);
            // A skill without an absolute bonus must not replace the share of an earlier skill
            // with 0.
            if (absolute != 0) m_guardianShares[target] = absolute * GetMultiplierValueByModifierTarget(target);
        }
    }

    void CalculateRelativeModifier(UiModifierTarget target)
    {
        ModifierDataProvider.GetModifierBonusSum(target, out float sum, out _, s_excludedSources);
        m_modifierSums[target] = sum;
        // The dictionary is made at the first recalculation and handed to the provider again at
        // later ones.
        if (!m_modifierComposition.TryGetValue(target, out var sources)) m_modifierComposition[target] = sources = [];
        ModifierDataProvider.GetModifierBonusSumBySources(target, sources, s_excludedSources);
    }

    /// <summary>A tie goes to the protection that is listed first.</summary>
    void CalculateTroopElementalProtection()
    {
        foreach (var target in ElementalProtections) CalculateRelativeModifier(target);
        // Works on the sums that the loop above has just stored. With fire at 0 and ice and earth
        // both at 0.1, the result is ice.
        var best = ElementalProtections.MaxBy(GetModifierSum);
        // If all are 0, `MaxBy` still returns the first one, so this test is what turns "no
        // protection" into `Invalid`.
        m_bestElementalProtectionModifier = GetModifierSum(best) > 0 ? best : Invalid;
    }

    /// <summary>
    /// `ofUnits` takes the targets whose modifiers it leaves out: null for the full total, `own`
    /// for the one without the stat's bonus. The guardian's share is added unchanged to both, so
    /// their difference is only what the bonus gives the units.
    /// </summary>
    Total PhaseTotal(Func<IReadOnlyList<UiModifierTarget>?, float> ofUnits, UiModifierTarget own)
    {
        float guardian = m_guardianShares.GetValueOrDefault(own);
        return new(ofUnits(null) + guardian, ofUnits([own]) + guardian);
    }

    /// <summary>The guardian's own force, and an absolute bonus for each unit of the troops' force.</summary>
    Total CalcElementalDamage()
    {
        var target = GetGuardianElementalDamageModifierTarget();
        // Without an element both totals are 0, however much elemental force the troops have.
        if (target == Invalid) return default;
        ModifierDataProvider.GetModifier(UiEnumHelper.Convert(target), Shr.ModifierSource.ModifierSource_CITY_GUARDIAN, out _, out float perForce);
        float guardian = m_guardianShares.GetValueOrDefault(target);
        UiModifierTarget[] bonuses = [TroopElementalForce, target];
        // Applying the modifiers to 0 gives what they add by themselves. That is subtracted
        // because the troops' part below already contains it for the element. If the modifiers
        // turned 100 into 160 and 0 into 10, the guardian would count for 150.
        double boosted = ModifierDataProvider.ApplyModifiersDouble(guardian, bonuses) - ModifierDataProvider.ApplyModifiersDouble(0, bonuses);
        // The first value multiplies the troops' full force by the boosted bonus for each unit of
        // force and adds the guardian's boosted force. The second uses the troops' force without
        // the bonus of `TroopElementalForce`, the plain bonus for each unit and the guardian's
        // plain force.
        return new(m_totalElementalForce * (float)ModifierDataProvider.ApplyModifiersDouble(0, target) + (float)boosted,
            TroopDataProvider.GetElementalForceOfAllTroopsInCity([TroopElementalForce]) * perForce + guardian);
    }

    /// <summary>A stat with all modifiers, and without those of its own target.</summary>
    readonly record struct Total(float Full, float WithoutModifier)
    {
        public float Get(bool excludeModifier) => excludeModifier ? WithoutModifier : Full;
    }
}
