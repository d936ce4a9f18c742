/*
 * Looks up the player's buildings by slot or type and sets them against the definitions for the
 * palace's level. Calls convert the UI type, ask BuildingsModel for what stands and StartupData
 * for what is allowed, and turn a missing building or rule into a neutral value. Amounts and locks
 * both hang on GetPalaceLevel, so their answers shift when the palace grows.
 */
using Tarvenor.Frame.StartupData;
using Tarvenor.Model.Buildings;
using Tarvenor.Ui.Data.Cities;
using Tarvenor.Ui.Data.Flags;
using Tarvenor.Ui.Data.Modifiers;
using Tarvenor.Ui.Data.Times;
using Tarvenor.Vocabulary.Converters;

namespace Tarvenor.Ui.Data.Buildings;

/// <summary>Reads the player's buildings and the definitions of all buildings.</summary>
public sealed partial class BuildingDataProvider : IBuildingDataProvider
{
    /// <summary>
    /// Last level that GetPalaceLevelForAmountIncrease tries. Levels without a build rule allow 0,
    /// so going past the defined ones only costs lookups.
    /// </summary>
    const int HIGHEST_PALACE_LEVEL = 99;

    [Inject] public StartupDataModel StartupData { get; set; }
    [Inject] public BuildingsModel BuildingsModel { get; set; }
    [Inject] public IModifierDataProvider ModifierData { get; set; }
    [Inject] public ICityResourcesDataProvider CityResources { get; set; }
    [Inject] public ICityDataProvider CityData { get; set; }
    [Inject] public IServerTimeDataProvider ServerTime { get; set; }
    [Inject] public IFeatureFlagDataProvider FeatureFlagDataProvider { get; set; }
    /// <summary>
    /// It calls CanUpgrade, IsLocked and GetCreationCost of this class, so none of these may ask it
    /// in turn, or the calls would never end.
    /// </summary>
    [Inject] public IBuildingRestrictionProvider BuildingRestrictionProvider { get; set; }

    public bool IsMandatoryBuilding(UiBuildingType type) => StartupData.IsMandatoryBuilding(UiEnumHelper.Convert(type));
    public UiBuildingType GetType(int slotId) => At(slotId) is { } building ? UiEnumHelper.Convert(building.buildingType) : UiBuildingType.Invalid;
    public int GetSlotId(UiBuildingType type) => BuildingsModel.GetFirstByType(UiEnumHelper.Convert(type))?.slotId ?? -1;
    public int GetSlotIdAtLevel(UiBuildingType type, int level) => Of(type).Find(building => building.level == level)?.slotId ?? -1;

    public int GetSlotIdWithHighestLevel(UiBuildingType type)
    {
        (int slot, int highest) = (-1, 0);
        foreach (var building in Of(type))
        {
            bool isUpgrading = building.cityBuildingState == Shr.CityBuildingState.CityBuildingState_UPGRADING;
            // Levels 5, 7 and 7 give the second slot, or the third if that one is upgrading. As
            // the search starts from 0, a building of level 0 is found only while it is upgrading.
            if (building.level > highest || building.level == highest && isUpgrading) (slot, highest) = (building.slotId, building.level);
        }
        return slot;
    }

    /// <summary>
    /// The lock is tested first and hides the building's own state, even that of running work.
    /// </summary>
    public UiBuildingState GetStatus(int slotId) => At(slotId) is not { } building ? UiBuildingState.Undefined
        : IsLocked(UiEnumHelper.Convert(building.buildingType)) ? UiBuildingState.Locked
        : UiEnumHelper.Convert(building.cityBuildingState);

    public int GetLevel(int slotId) => At(slotId)?.level ?? 0;
    /// <summary>
    /// Levels count from 0, so 11 defined levels make 10 the highest.
    /// </summary>
    public int GetMaxLevel(int slotId) => At(slotId) is { } building ? StartupData.GetLevelCount(building.buildingType) - 1 : -1;
    public int GetMaxLevel(UiBuildingType type) => StartupData.GetLevelCount(UiEnumHelper.Convert(type)) - 1;
    public int GetCurrentMandatoryBuildingLevel(UiBuildingType type) => BuildingsModel.GetFirstByType(UiEnumHelper.Convert(type))?.level ?? 0;
    public int GetPalaceLevel() => BuildingsModel.GetPalaceLevel();

    public int GetCount(UiBuildingType type) => BuildingsModel.GetCount(UiEnumHelper.Convert(type));
    public int GetMaxAmount(UiBuildingType type) => GetMaxAmountForPalaceLevel(type, GetPalaceLevel());
    public int GetMaxAmountForPalaceLevel(UiBuildingType type, int palaceLevel) =>
        StartupData.GetBuildRule(UiEnumHelper.Convert(type), palaceLevel)?.maxAmount ?? 0;
    /// <summary>
    /// Cut off at 0 for a player who has more than the rule allows: 4 of 3 leaves 0, not -1.
    /// </summary>
    public int GetRemainingAmount(UiBuildingType type) => Math.Max(0, GetMaxAmount(type) - GetCount(type));
    public bool IsLocked(UiBuildingType type) => StartupData.IsBuildingLocked(UiEnumHelper.Convert(type), GetPalaceLevel());

    public int GetPalaceLevelForAmountIncrease(UiBuildingType type)
    {
        // A locked type counts as none owned, so the search finds the first level that allows any.
        int palace = GetPalaceLevel(), count = IsLocked(type) ? 0 : GetCount(type);
        // With palace 5, two owned and a maximum that goes from 2 to 3 at level 8, levels 5 to 7
        // fail and 8 is returned. Were 3 allowed at level 5 already, the answer would be 0.
        for (int level = palace; level <= HIGHEST_PALACE_LEVEL; level++)
            if (GetMaxAmountForPalaceLevel(type, level) > count) return level == palace ? 0 : level;
        return -1;
    }

    Resp.Building? At(int slotId) => BuildingsModel.GetBySlotId(slotId);
    List<Resp.Building> Of(UiBuildingType type) => BuildingsModel.GetByType(UiEnumHelper.Convert(type));
    Resp.BuildingData? DataOf(UiBuildingType type, int level) => StartupData.GetBuildingData(UiEnumHelper.Convert(type), level);
}
