/*
 * Gives read access to alliance buildings by type, id, owner and position. Most queries go to
 * AllianceBuildingsModel, while positions on the map go to WmAllianceBuildingDataModel. Two shapes
 * of building come out: AllianceBuildingInfo for one that exists, and AllianceBuildingFullData,
 * which joins the definitions of type and level with an info that may be null. Whether a building
 * belongs to the player is tested against PlayerModel.AllianceId at the time of the call.
 */
using Tarvenor.Core;
using Tarvenor.Frame.ServerTime;
using Tarvenor.Model.AllianceBuildings;
using Tarvenor.Model.Players;
using Tarvenor.Ui.Data.Marches;
using Tarvenor.Ui.Data.Rallies;
using Tarvenor.Ui.Framework.Selections;
using Tarvenor.WorldMap.Data;

namespace Tarvenor.Ui.Data.Alliances;

/// <summary>Answers from the model of the alliance buildings, and works out what has changed since the server last told.</summary>
public sealed partial class AllianceBuildingsDataProvider : IAllianceBuildingsDataProvider
{
    /// <summary>
    /// Sets the order of the entries from GetAllBuildingTypeIdForPlayerAlliance; a type that is not
    /// listed here does not appear there.
    /// </summary>
    static readonly AllianceBuildingType[] s_types =
        [AllianceBuildingType.Citadel, AllianceBuildingType.FoodMill, AllianceBuildingType.ClayPit, AllianceBuildingType.GoldMine];

    [Inject] public AllianceBuildingsModel AllianceBuildingsModel { get; set; }
    [Inject] public PlayerModel PlayerModel { get; set; }
    [Inject] public ServerTimeModel ServerTime { get; set; }
    [Inject] public IAffairMarchDataProvider AffairMarchDataProvider { get; set; }
    [Inject] public IRallyInfoDataProvider RallyInfoDataProvider { get; set; }
    [Inject] public WmAllianceBuildingDataModel WmAllianceBuildingDataModel { get; set; }

    public AllianceBuildingData? GetBuildingData(AllianceBuildingType type) => AllianceBuildingsModel.GetBuildingData(type);
    public int GetBuildingLevelCount(AllianceBuildingType type) => AllianceBuildingsModel.GetBuildingLevelCount(type);
    public AllianceBuildingLevelData? GetBuildingLevelData(AllianceBuildingType type, int level) => AllianceBuildingsModel.GetBuildingLevelData(type, level);
    /// <summary>
    /// A building with info has its own level; for a mere type the level comes from the model.
    /// </summary>
    public int GetBuildingLevel(AllianceBuildingFullData building) => building.Info?.Level ?? AllianceBuildingsModel.GetBuildingLevel(building.Type);

    /// <summary>
    /// The type matters only if no building has this id: the result then describes level 1 of that
    /// type with a null info. Otherwise type and level come from the building found.
    /// </summary>
    public AllianceBuildingFullData? GetBuildingFullData(AllianceBuildingType type, long buildingId) =>
        GetAllianceBuildingInfo(buildingId) is { } info ? GetBuildingFullData(info) : MakeFullData(type, 1, null);
    public AllianceBuildingFullData? GetBuildingFullData(AllianceBuildingInfo info) => MakeFullData(info.Type, info.Level, info);

    public List<AllianceBuildingType> GetMissingRequiredBuildingTypes(AllianceBuildingType type)
    {
        // Copied into a new list, because Remove below would otherwise change the definition
        // itself.
        List<AllianceBuildingType> missing = [.. GetBuildingData(type)?.RequiredBuildingTypes ?? []];
        // Each constructed building strikes out one entry, so if a type is required twice and
        // stands once, one entry remains. Surplus buildings remove nothing.
        foreach (var info in GetBuildingsInfo().Where(info => info.IsConstructed && info.IsOwner(PlayerModel.AllianceId))) missing.Remove(info.Type);
        return missing;
    }

    /// <summary>
    /// Takes the first match in any state, even one under construction, and gives -1 if the
    /// alliance has none.
    /// </summary>
    public long GetBuildingIdForPlayerAlliance(AllianceBuildingType type) =>
        GetBuildingsInfo().Find(info => info.Type == type && info.IsOwner(PlayerModel.AllianceId))?.BuildingId ?? -1;
    public List<AllianceBuildingTypeIdData> GetAllBuildingTypeIdForPlayerAlliance() =>
        [.. s_types.Select(type => new AllianceBuildingTypeIdData(type, GetBuildingIdForPlayerAlliance(type)))];

    public List<AllianceBuildingInfo> GetBuildingInfos(AllianceBuildingType type, int allianceId) => AllianceBuildingsModel.GetBuildingInfos(type, allianceId);
    public List<AllianceBuildingInfo> GetBuildingInfosForPlayerAlliance(AllianceBuildingCategory category) =>
        AllianceBuildingsModel.GetBuildingInfos(category).FindAll(info => info.IsOwner(PlayerModel.AllianceId));
    public List<AllianceBuildingInfo> GetBuildingsInfo() => AllianceBuildingsModel.GetAllianceBuildingInfos();
    /// <summary>
    /// Turns the model's try pattern into null for an unknown id, which the null checks elsewhere
    /// in this class rely on.
    /// </summary>
    public AllianceBuildingInfo? GetAllianceBuildingInfo(long buildingId) =>
        AllianceBuildingsModel.TryGetBuildingInfo(buildingId, out var info) ? info : null;
    public bool TryGetBuildingInfo(long buildingId, out AllianceBuildingInfo? info) => AllianceBuildingsModel.TryGetBuildingInfo(buildingId, out info);
    public MapDataAllianceBuilding? GetAllianceBuilding(IntVector2 position) => WmAllianceBuildingDataModel.GetAllianceBuilding(position);

    /// <summary>Null for a type or level that the game does not define.</summary>
    AllianceBuildingFullData? MakeFullData(AllianceBuildingType type, int level, AllianceBuildingInfo? info) =>
        GetBuildingData(type) is { } data && GetBuildingLevelData(type, level) is { } levelData ? new(data, levelData, info) : null;
}
