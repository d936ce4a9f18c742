using Tarvenor.Ui.Data.Guardians;
using Tarvenor.Ui.Framework.Converters;
using static Tarvenor.Ui.Framework.Vocabulary.UiModifierTarget;

namespace Tarvenor.Ui.Data.Modifiers;

/// What the guardian who stays in the city does for it. The server grants his skills as modifiers for as long as he is there.
public sealed partial class ModifierDataProvider
{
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

    [Inject] public IGuardianDataProvider GuardianDataProvider { get; set; }

    public bool IsBoostedByGuardiansCityBoost(UiModifierTarget target) =>
        ModifierData.GetModifierByTarget(UiEnumHelper.Convert(target))?.GetValueOrDefault(Shr.ModifierSource.ModifierSource_CITY_GUARDIAN) is { Count: > 0 };

    public void GetGuardiansCityBoostTargets(List<UiModifierTarget> targets) =>
        targets.AddRange(GetModifierBySource(Shr.ModifierSource.ModifierSource_CITY_GUARDIAN).Select(modifier => UiEnumHelper.Convert(modifier.appliesTo)));

    public bool IsBoostByAnyCityGuardianSkill(UiModifierTarget target)
    {
        var guardian = GuardianDataProvider.GetGuardianValuesByOwnId(GuardianDataProvider.GetCityGuardianName());
        if (guardian is not { m_id: { } id, m_state: Resp.GuardianState.GuardianState_SUMMONED or Resp.GuardianState.GuardianState_ESCAPED }) return false;
        if (GuardianDataProvider.IsOnMarch(GuardianDataProvider.GetUniqueIdOwn(id))) return false;
        m_guardianSkillIndices.Clear();
        GuardianDataProvider.GetActiveSkillIndices(guardian, m_guardianSkillIndices, excludeCitySkills: false);
        return m_guardianSkillIndices.Exists(skill => GuardianDataProvider.GetSkillModifierTarget(id, skill, out var boosted) && boosted == target);
    }

    /// The cage's sacrifices take less time: that counts while there is one to make.
    public bool IsBuildingBoostedByGuardiansCityBoost(UiBuildingType type) =>
        s_targetsOfBuildings.TryGetValue(type, out var targets) && targets.Any(IsBoostedByGuardiansCityBoost)
        || type == UiBuildingType.Cage && IsBoostedByGuardiansCityBoost(DecreaseSacrificeTimer) && GuardianDataProvider.CanSacrifice();
    public bool IsResourceBoostedByGuardiansCityBoost(UiResourceType resource) => IsBoostedByGuardiansCityBoost(TargetOf(resource));
}
