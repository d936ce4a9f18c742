namespace Tarvenor.Ui.Data.Missions;

/// The missions that the player has, and which one he could do next. Lists are filled anew, in the order in which missions are shown.
public interface IMissionsDataProvider
{
    int GetAmountOfCompletedMissions();
    /// Those whose reward waits.
    void GetCompletedMissons(List<Resp.MissionData> outlist);
    void GetActiveBuildMissions(List<Resp.MissionData> outlist);
    void GetActiveTrainMissions(List<Resp.MissionData> outlist);
    void GetActiveResearchMissions(List<Resp.MissionData> outlist);
    void GetAllActiveMissions(List<Resp.MissionData> outlist);

    UiMissionState GetState(string id);
    UiMissionType GetType(string id);
    UiMissionType GetType(Resp.MissionData data);
    string GetMissionName(Resp.MissionData data);
    /// What is to be done.
    string GetMissionSubline(Resp.MissionData data);

    /// The troop to be trained is a fortification.
    bool IsFortifyMission(Resp.MissionData data);

    /// <param name="preventRestriction">Missions that are held back by one of these do not count.</param>
    Resp.MissionData? GetStartableBuildMission(bool recommendedOnly, UiBuildingRestriction preventRestriction);
    Resp.MissionData? GetStartableTrainingMission(bool recommendedOnly);
    Resp.MissionData? GetStartableResearchMission(bool recommendedOnly);
    Resp.MissionData? GetStartableHuntMission(bool recommendedOnly);
    /// Of any kind.
    Resp.MissionData? GetStartableMission(bool recommendedOnly);
    /// What to propose to the player: something for those who are idle.
    Resp.MissionData? GetNextGuidedMission(bool recommendedOnly);
    /// The work that the mission asks for is under way.
    bool IsMissionInProgress(Resp.MissionData mission);
    /// Where the building of the mission is being built; -1 if it is not.
    int GetBuildingSlotOfRunningBuildMission(Resp.MissionData missionData);
}
