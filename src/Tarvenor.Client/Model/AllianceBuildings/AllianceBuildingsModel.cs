using Tarvenor.Frame;
using Tarvenor.Model.Players;

namespace Tarvenor.Model.AllianceBuildings;

/// <summary>The definitions of alliance buildings, the buildings that the client knows on the map, and the levels that the player's alliance has unlocked.
/// Records are replaced, never changed.</summary>
public sealed partial class AllianceBuildingsModel : TvModel
{
    readonly Dictionary<AllianceBuildingType, AllianceBuildingData> m_buildingsData = [];
    readonly Dictionary<AllianceBuildingType, Dictionary<int, AllianceBuildingLevelData>> m_buildingsLevelData = [];
    /// <summary>In the order in which they became known.</summary>
    readonly List<AllianceBuildingInfo> m_buildingInfos = [];
    readonly Dictionary<long, AllianceBuildingInfo> m_buildingInfosById = [];
    readonly Dictionary<AllianceBuildingType, int> m_buildingToLevel = [];

    [Inject] public AllianceBuildingsModelChangedSignal AllianceBuildingsModelChangedSignal { get; set; }
    [Inject] public AllianceBuildingsModelDeletedSignal AllianceBuildingsModelDeletedSignal { get; set; }
    [Inject] public AllianceBuildingStateChangedSignal AllianceBuildingStateChangedSignal { get; set; }
    [Inject] public AllianceBuildingInvadedSignal AllianceBuildingInvadedSignal { get; set; }
    [Inject] public AllianceBuildingDestroyedSignal AllianceBuildingDestroyedSignal { get; set; }
    [Inject] public PlayerModel PlayerModel { get; set; }

    public AllianceBuildingData? GetBuildingData(AllianceBuildingType type) => m_buildingsData.GetValueOrDefault(type);
    public int GetBuildingLevelCount(AllianceBuildingType type) => m_buildingsLevelData.GetValueOrDefault(type)?.Count ?? 0;
    public AllianceBuildingLevelData? GetBuildingLevelData(AllianceBuildingType type, int level) =>
        m_buildingsLevelData.GetValueOrDefault(type)?.GetValueOrDefault(level);
    /// <summary>The level at which the player's alliance would build it.</summary>
    public int GetBuildingLevel(AllianceBuildingType type) => m_buildingToLevel.GetValueOrDefault(type, 1);

    /// <summary>The model's own list.</summary>
    public List<AllianceBuildingInfo> GetAllianceBuildingInfos() => m_buildingInfos;
    public bool TryGetBuildingInfo(long buildingId, out AllianceBuildingInfo? info) => m_buildingInfosById.TryGetValue(buildingId, out info);
    /// <param name="allianceId">-1 for any.</param>
    public List<AllianceBuildingInfo> GetBuildingInfos(AllianceBuildingType type, int allianceId) =>
        m_buildingInfos.FindAll(info => info.Type == type && (allianceId == -1 || info.AllianceId == allianceId));
    public List<AllianceBuildingInfo> GetBuildingInfos(AllianceBuildingCategory category) =>
        m_buildingInfos.FindAll(info => GetBuildingData(info.Type)?.Category == category);
}
