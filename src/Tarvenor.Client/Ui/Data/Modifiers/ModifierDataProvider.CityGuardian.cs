/*
 * Tells which modifier targets the guardian in the city changes with his skills, and so which
 * buildings and resources count as boosted. Each question goes through GetSkillTargets, which asks
 * the guardian provider for his state and active skills and turns these into targets. Buildings
 * are matched by a fixed table. The answer is built anew for each question in one shared list, so
 * it has to be used or copied before the next question.
 */
using Tarvenor.Ui.Data.Guardians;
using static Tarvenor.Vocabulary.UiModifierTarget;

namespace Tarvenor.Ui.Data.Modifiers;

/// <summary>What the guardian who stays in the city does for it.</summary>
public sealed partial class ModifierDataProvider
{
    /// <summary>
    /// A building that is missing here is not boosted by any target. The cage's shorter sacrifices
    /// are left out because they count on a further condition, checked in
    /// IsBuildingBoostedByGuardiansCityBoost.
    /// </summary>
    static readonly Dictionary<UiBuildingType, UiModifierTarget[]> s_targetsOfBuildings = new()
    {
        [UiBuildingType.TempleOfWar] = [ResearchSpeed],
        [UiBuildingType.TempleOfProtection] = [ResearchSpeed],
        [UiBuildingType.TempleOfWealth] = [ResearchSpeed],
        [UiBuildingType.Obelisk] = [EnergyRecoveryRatio, ShieldDuration],
        [UiBuildingType.Stronghold] = [FortificationBuildTime, FortificationCosts],
        [UiBuildingType.Watchtower] = [SpyDetection],
        [UiBuildingType.BrickMaker] = [BrickProduction],
        [UiBuildingType.Residence] = [GoldProduction],
        [UiBuildingType.Farm] = [FoodProduction],
        [UiBuildingType.Barracks] =
        [
            TrainSpeed, TroopT1TrainSpeed, TroopT2TrainSpeed, TroopT3TrainSpeed, TroopT4TrainSpeed,
            TroopTrainCosts, TroopT1TrainCost, TroopT2TrainCost, TroopT3TrainCost, TroopT4TrainCost,
        ],
        [UiBuildingType.Storehouse] = [StorehouseSaveAmount, BrickStorehouseCapacity, FoodStorehouseCapacity],
        [UiBuildingType.Treasury] = [TreasurySaveAmount, GoldTreasuryCapacity],
        [UiBuildingType.Hospital] = [AdditionalHospitalization, IncreaseHospitalCapacity, HealCosts, HealTime],
        [UiBuildingType.Cage] = [IncreaseImprisonChance],
    };

    readonly List<int> m_guardianSkillIndices = [];
    /// <summary>
    /// GetSkillTargets hands out this very list, and its next call overwrites what an earlier
    /// caller still holds.
    /// </summary>
    readonly List<UiModifierTarget> m_skillTargets = [];

    [Inject] public IGuardianDataProvider GuardianDataProvider { get; set; }

    public bool IsBoostedByGuardiansCityBoost(UiModifierTarget target) => GetSkillTargets(cityBoostsOnly: true).Contains(target);
    public bool IsBoostByAnyCityGuardianSkill(UiModifierTarget target) => GetSkillTargets(cityBoostsOnly: false).Contains(target);
    /// <summary>
    /// Adds to what the list already holds and does not clear it. Two skills with the same target
    /// put it in twice.
    /// </summary>
    public void GetGuardiansCityBoostTargets(List<UiModifierTarget> targets) => targets.AddRange(GetSkillTargets(cityBoostsOnly: true));

    /// <summary>The cage's sacrifices take less time: that counts while there is one to make.</summary>
    public bool IsBuildingBoostedByGuardiansCityBoost(UiBuildingType type) =>
        s_targetsOfBuildings.TryGetValue(type, out var targets) && targets.Any(IsBoostedByGuardiansCityBoost)
        || type == UiBuildingType.Cage && IsBoostedByGuardiansCityBoost(DecreaseSacrificeTimer) && GuardianDataProvider.CanSacrifice();
    public bool IsResourceBoostedByGuardiansCityBoost(UiResourceType resource) => IsBoostedByGuardiansCityBoost(TargetOf(resource));

    /// <summary>What the skills change that he has learned. Nothing while he is away or in the hands of an enemy.</summary>
    List<UiModifierTarget> GetSkillTargets(bool cityBoostsOnly)
    {
        // Cleared ahead of the early return, so that an absent guardian gives an empty list and
        // not the previous answer.
        m_skillTargets.Clear();
        string id = GuardianDataProvider.GetCityGuardianName();
        long guardian = GuardianDataProvider.GetUniqueIdOwn(id);
        if (GuardianDataProvider.GetState(guardian) != UiGuardianState.Summoned || GuardianDataProvider.IsOnMarch(guardian)) return m_skillTargets;
        m_guardianSkillIndices.Clear();
        GuardianDataProvider.GetActiveSkillIndices(GuardianDataProvider.GetGuardianValuesByUniqueId(guardian),
            m_guardianSkillIndices, excludeCitySkills: false);
        foreach (int skill in m_guardianSkillIndices)
        {
            // Without this filter, skills that are no city boosts count too, which is the
            // difference between the two public checks.
            if (cityBoostsOnly && !GuardianDataProvider.IsCityBoost(id, skill)) continue;
            if (GuardianDataProvider.GetSkillModifierTarget(id, skill, out var target)) m_skillTargets.Add(target);
        }
        return m_skillTargets;
    }
}
