namespace Tarvenor.Ui.Data.Missions;

/// <summary>The missions that the player has, and which one he could do next. Lists are filled anew, in the order in which missions are shown.</summary>
public interface IMissionsDataProvider
{
    int GetAmountOfCompletedMissions();
    /// <summary>Those whose reward waits.</summary>
    void GetCompletedMissons(List<Resp.MissionData> outlist);
    void GetActiveBuildMissions(List<Resp.MissionData> outlist);
    void GetActiveTrainMissions(List<Resp.MissionData> outlist);
    void GetActiveResearchMissions(List<Resp.MissionData> outlist);
    void GetAllActiveMissions(List<Resp.MissionData> outlist);

    UiMissionState GetState(string id);
    UiMissionType GetType(string id);
    UiMissionType GetType(Resp.MissionData data);
    string GetMissionName(Resp.MissionData data);
    /// <summary>What is to be done.</summary>
    string GetMissionSubline(Resp.MissionData data);

    /// <summary>The troop to be trained is a fortification.</summary>
    bool IsFortifyMission(Resp.MissionData data);

    /// <param name="preventRestriction">Missions that are held back by one of these do not count.</param>
    Resp.MissionData? GetStartableBuildMission(bool recommendedOnly, UiBuildingRestriction preventRestriction);
    Resp.MissionData? GetStartableTrainingMission(bool recommendedOnly);
    Resp.MissionData? GetStartableResearchMission(bool recommendedOnly);
    Resp.MissionData? GetStartableHuntMission(bool recommendedOnly);
    /// <summary>Of any kind.</summary>
    Resp.MissionData? GetStartableMission(bool recommendedOnly);
    /// <summary>What to propose to the player: something for those who are idle.</summary>
    Resp.MissionData? GetNextGuidedMission(bool recommendedOnly);
    /// <summary>The work that the mission asks for is under way.</summary>
    bool IsMissionInProgress(Resp.MissionData mission);
    /// <summary>Where the building of the mission is being built; -1 if it is not.</summary>
    int GetBuildingSlotOfRunningBuildMission(Resp.MissionData missionData);
}
