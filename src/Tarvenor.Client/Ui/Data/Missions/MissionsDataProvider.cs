using Tarvenor.Frame.StartupData;
using Tarvenor.Model.Missions;
using Tarvenor.Ui.Data.Buildings;
using Tarvenor.Ui.Framework.Converters;
using Tarvenor.Ui.Framework.Wording;

namespace Tarvenor.Ui.Data.Missions;

/// Looks through the player's missions. Those for buildings are the ones that can be led to.
public sealed class MissionsDataProvider : IMissionsDataProvider
{
    readonly List<Resp.MissionData> m_candidates = [];

    [Inject] public StartupDataModel StartupData { get; set; }
    [Inject] public MissionsModel MissionsModel { get; set; }
    [Inject] public IBuildingDataProvider BuildingDataProvider { get; set; }
    [Inject] public IBuildingRestrictionProvider BuildingRestrictionProvider { get; set; }

    public int GetAmountOfCompletedMissions() => MissionsModel.GetActiveMissions().Values.Count(mission => mission.state == Resp.MissionState.CLAIMABLE);
    public void GetCompletedMissons(List<Resp.MissionData> outlist) => Fill(outlist, mission => GetState(mission.id) == UiMissionState.Claimable);
    public void GetActiveBuildMissions(List<Resp.MissionData> outlist) => Fill(outlist, mission => GetType(mission) == UiMissionType.Build);
    public void GetActiveTrainMissions(List<Resp.MissionData> outlist) => Fill(outlist, mission => GetType(mission) == UiMissionType.Train);
    public void GetActiveResearchMissions(List<Resp.MissionData> outlist) => Fill(outlist, mission => GetType(mission) == UiMissionType.Research);
    public void GetAllActiveMissions(List<Resp.MissionData> outlist) => Fill(outlist, _ => true);

    public UiMissionState GetState(string id) => MissionsModel.GetActiveMissions().TryGetValue(id, out var mission) ? UiEnumHelper.Convert(mission.state) : UiMissionState.None;
    public UiMissionType GetType(string id) => StartupData.GetMissionData(id) is { } data ? GetType(data) : UiMissionType.None;
    public UiMissionType GetType(Resp.MissionData data) => UiEnumHelper.Convert(data.type);

    public string GetMissionName(Resp.MissionData data)
    {
        string? key = GetType(data) switch
        {
            UiMissionType.Build => $"base.affairs.build_misson_title_{data.target}",
            UiMissionType.Hunt => "base.affairs.hunt_mission_title",
            _ => null,
        };
        return key == null ? "" : UiTextTools.Fill(key, data.level >= 2 ? UiTextTools.FormatArabicToRoman(data.level) : "").TrimEnd();
    }

    public string GetMissionSubline(Resp.MissionData data)
    {
        if (GetType(data) == UiMissionType.Hunt) return UiTextTools.Fill("base.affairs.hunt_mission_subtitle", data.level, data.target);
        if (GetType(data) != UiMissionType.Build) return "";
        var building = Building(data);
        string key = BuildingDataProvider.IsMandatoryBuilding(building) ? "_upgrade_mandatory" : data.level >= 2 ? "_upgrade" : "";
        return UiTextTools.Fill("base.affairs.build_misson_subtitle" + key, UiTextTools.GetBuildingName(building), data.level);
    }

    public Resp.MissionData? GetStartableBuildMission(bool recommendedOnly, UiBuildingRestriction preventRestriction)
    {
        GetActiveBuildMissions(m_candidates);
        return m_candidates.Find(mission => GetState(mission.id) == UiMissionState.Open && (mission.recommended || !recommendedOnly) && CanStart(mission, preventRestriction));
    }

    public Resp.MissionData? GetNextGuidedMission(bool recommendedOnly) => GetStartableBuildMission(recommendedOnly, UiBuildingRestriction.None);

    public bool IsMissionInProgress(Resp.MissionData mission) => GetType(mission) == UiMissionType.Build
        && BuildingDataProvider.GetNonIdleSlots().Exists(slot => BuildingDataProvider.GetType(slot) == Building(mission) && BuildingDataProvider.GetLevel(slot) + 1 == mission.level);

    static UiBuildingType Building(Resp.MissionData mission) => UiEnumHelper.GetEnumForBuildingName(mission.target);

    /// Only the very next level of a building can be started.
    bool CanStart(Resp.MissionData mission, UiBuildingRestriction preventRestriction)
    {
        var building = Building(mission);
        if (mission.level >= 2 && BuildingDataProvider.GetSlotIdAtLevel(building, mission.level - 1) == -1) return false;
        if (preventRestriction != UiBuildingRestriction.None && (BuildingRestrictionProvider.GetBuildRestriction(building, mission.level - 1) & preventRestriction) != 0) return false;
        return !IsMissionInProgress(mission);
    }

    void Fill(List<Resp.MissionData> outlist, Predicate<Resp.MissionData> isWanted)
    {
        outlist.Clear();
        foreach (string id in MissionsModel.GetActiveMissions().Keys)
            if (StartupData.GetMissionData(id) is { } data && isWanted(data)) outlist.Add(data);
        outlist.Sort(static (a, b) => a.order.CompareTo(b.order));
    }
}
