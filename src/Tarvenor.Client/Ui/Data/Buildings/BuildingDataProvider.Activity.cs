/*
 * Tells from a slot or a type whether a building is at work or waits for the player to start
 * something. IsIdling and IsProductive both rule out locked types first and then ask the provider
 * that knows the work of that type. They are not opposites: IsIdling also rules out a slot under
 * construction, IsProductive a burning city, and a type can be neither, such as a temple without
 * research.
 */
using Tarvenor.Ui.Data.Ceremonies;
using Tarvenor.Ui.Data.Guardians;
using Tarvenor.Ui.Data.Powers;
using Tarvenor.Ui.Data.Troops;

namespace Tarvenor.Ui.Data.Buildings;

/// <summary>Which buildings work, and which wait for the player.</summary>
public sealed partial class BuildingDataProvider
{
    [Inject] public ITroopHospitalProvider Hospital { get; set; }
    [Inject] public ITroopProgressProvider TroopProgress { get; set; }
    [Inject] public ITroopRestrictionProvider TroopRestriction { get; set; }
    [Inject] public IDivinePowersDataProvider DivinePowers { get; set; }
    [Inject] public ICeremoniesDataProvider Ceremonies { get; set; }
    [Inject] public IGuardianDataProvider GuardianDataProvider { get; set; }

    public bool IsIdling(int slotId)
    {
        var type = GetType(slotId);
        // Idle means that there is something to start, not just that nothing runs. A hospital with
        // 0 healing and 12 wounded is idle, one without wounded is not. A stronghold must also be
        // able to train at least one basic fortification without premium. The barracks only need
        // to have no troops in production.
        return !IsLocked(type) && GetStatus(slotId) != UiBuildingState.Constructing && type switch
        {
            UiBuildingType.Sanctuary => Ceremonies.GetOpenCount() > 0 && Ceremonies.GetCeremonyInProgress() == -1,
            UiBuildingType.Stronghold =>
                TroopProgress.GetProducedFortificationType() == UiTroopId.INVALID
                    && TroopRestriction.GetPossibleTrainingCount(UiTroopId.FORTIFICATION_T1_DAMAGER, premium: false) > 0,
            UiBuildingType.Barracks => TroopProgress.GetProducedTroopType() == UiTroopId.INVALID,
            UiBuildingType.Hospital => Hospital.GetTotalTroopAmountHealing() == 0 && Hospital.GetTotalTroopAmountInHospital() > 0,
            UiBuildingType.Cage => GuardianDataProvider.CanSacrifice(),
            _ => false,
        };
    }

    /// <summary>
    /// The slot only serves to find the type, so two buildings of one type get the same answer.
    /// </summary>
    public bool IsProductive(int slotId) => IsProductive(GetType(slotId));

    /// <summary>
    /// While the burning time lies ahead, nothing in the city is productive. Storehouse and
    /// treasury count as working as long as they have room; for the storehouse, room for either
    /// food or brick will do.
    /// </summary>
    public bool IsProductive(UiBuildingType type) => !IsLocked(type) && !ServerTime.IsTimeInTheFuture(CityData.PlayerCityBurningUntil) && type switch
    {
        UiBuildingType.TempleOfWar => IsResearching(UiDivinePowerGroup.War),
        UiBuildingType.TempleOfProtection => IsResearching(UiDivinePowerGroup.Protection),
        UiBuildingType.TempleOfWealth => IsResearching(UiDivinePowerGroup.Wealth),
        UiBuildingType.Sanctuary => Ceremonies.GetCeremonyInProgress() != -1,
        UiBuildingType.Stronghold => TroopProgress.GetProducedFortificationType() != UiTroopId.INVALID,
        UiBuildingType.Barracks => TroopProgress.GetProducedTroopType() != UiTroopId.INVALID,
        UiBuildingType.Hospital => Hospital.GetTotalTroopAmountHealing() > 0,
        UiBuildingType.BrickMaker => IsProducing(UiResourceType.Brick),
        UiBuildingType.Farm => IsProducing(UiResourceType.Food),
        UiBuildingType.Residence => IsProducing(UiResourceType.Gold),
        UiBuildingType.Storehouse => !CityResources.IsStorageFull(UiResourceType.Food) || !CityResources.IsStorageFull(UiResourceType.Brick),
        UiBuildingType.Treasury => !CityResources.IsStorageFull(UiResourceType.Gold),
        _ => false,
    };

    /// <summary>
    /// An empty id means that no power of this group is being researched.
    /// </summary>
    bool IsResearching(UiDivinePowerGroup group) => DivinePowers.GetResearchingDivinePowerId(group) != "";
    /// <summary>
    /// A full storage stops production: a farm with output 500 is not productive once food is full,
    /// nor with room but an output of 0.
    /// </summary>
    bool IsProducing(UiResourceType resource) => !CityResources.IsStorageFull(resource) && CityResources.GetOutputPerHour(resource) > 0;
}
