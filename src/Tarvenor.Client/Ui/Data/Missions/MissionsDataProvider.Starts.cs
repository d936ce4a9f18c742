/*
 * Picks, for each kind of mission, the first one in sorted order that is open and whose work could
 * begin at this moment, and tells whether a mission's work is already running. The startable
 * searches share Find, which narrows the active missions by type, state and recommendation and
 * then applies a check for that kind. Those checks ask the building, troop and divine power
 * providers what is busy or locked. The combined methods chain the single ones with ??, so the
 * order of calls is the order of preference. The searches reuse one list, so a check must not
 * start another search.
 */
using Tarvenor.Vocabulary.Converters;

namespace Tarvenor.Ui.Data.Missions;

/// <summary>Finds missions that the player can begin now.</summary>
public sealed partial class MissionsDataProvider
{
    /// <summary>
    /// Refilled by each search. A mission that was found does not depend on the list, so
    /// GetNextGuidedMission can hold on to its build mission while later searches overwrite this.
    /// </summary>
    readonly List<Resp.MissionData> m_candidates = [];

    public Resp.MissionData? GetStartableBuildMission(bool recommendedOnly, UiBuildingRestriction preventRestriction) =>
        Find(UiMissionType.Build, recommendedOnly, mission => CanBuild(mission, preventRestriction));

    public Resp.MissionData? GetStartableTrainingMission(bool recommendedOnly) =>
        Find(UiMissionType.Train, recommendedOnly,
            mission => TroopRestrictionProvider.CanBeProduced(Troop(mission)) && GetTroopInTraining(mission) == UiTroopId.INVALID);

    public Resp.MissionData? GetStartableResearchMission(bool recommendedOnly) =>
        Find(UiMissionType.Research, recommendedOnly, mission => !IsTempleLocked(mission) && GetPowerInResearch(mission) == "");

    public Resp.MissionData? GetStartableHuntMission(bool recommendedOnly) => Find(UiMissionType.Hunt, recommendedOnly, _ => true);

    public Resp.MissionData? GetStartableMission(bool recommendedOnly) =>
        GetStartableBuildMission(recommendedOnly, UiBuildingRestriction.None)
        ?? GetStartableHuntMission(recommendedOnly)
        ?? GetStartableTrainingMission(recommendedOnly)
        ?? GetStartableResearchMission(recommendedOnly);

    public Resp.MissionData? GetNextGuidedMission(bool recommendedOnly)
    {
        var build = GetStartableBuildMission(recommendedOnly, UiBuildingRestriction.None);
        // Building comes first only while no slot is busy. Otherwise this mission drops to the
        // last place and is returned when there is nothing to hunt, research or train.
        if (build != null && BuildingDataProvider.GetNonIdleCount() == 0) return build;
        return GetStartableHuntMission(recommendedOnly)
            ?? (DivinePowersDataProvider.GetResearchingDivinePowerId() == "" ? GetStartableResearchMission(recommendedOnly) : null)
            ?? (TroopProgressProvider.GetProducedTroopType() == UiTroopId.INVALID ? GetStartableTrainingMission(recommendedOnly) : null)
            ?? build;
    }

    /// <summary>
    /// Hunts and missions without a type reach the last case and are never in progress. For
    /// research, a provider level of 1 matches a mission for level 3.
    /// </summary>
    public bool IsMissionInProgress(Resp.MissionData mission) => GetType(mission) switch
    {
        UiMissionType.Build => GetSlotInWork(mission) != -1,
        UiMissionType.Train => GetTroopInTraining(mission) is not UiTroopId.INVALID and var troop && troop == Troop(mission),
        // its level is that of the work, the provider's counts from 0
        UiMissionType.Research =>
            !IsTempleLocked(mission) && GetPowerInResearch(mission) == mission.target && DivinePowersDataProvider.GetLevel(mission.target) + 2 == mission.level,
        _ => false,
    };

    public int GetBuildingSlotOfRunningBuildMission(Resp.MissionData missionData) =>
        GetType(missionData) == UiMissionType.Build ? GetSlotInWork(missionData) : -1;

    Resp.MissionData? Find(UiMissionType type, bool recommendedOnly, Predicate<Resp.MissionData> canStart)
    {
        // The type is tested here, before canStart runs, so the checks may read the target as a
        // building or troop name: GetType gives None for names it does not know.
        Fill(m_candidates, mission => GetType(mission) == type && GetState(mission.id) == UiMissionState.Open && (mission.recommended || !recommendedOnly));
        return m_candidates.Find(canStart);
    }

    /// <summary>Only the very next level of a building can be started.</summary>
    bool CanBuild(Resp.MissionData mission, UiBuildingRestriction preventRestriction)
    {
        var building = Building(mission);
        // A mission for level 4 needs a slot that holds the building at level 3. Level 1 has no
        // forerunner and skips this test.
        if (mission.level >= 2 && BuildingDataProvider.GetSlotIdAtLevel(building, mission.level - 1) == -1) return false;
        // Restrictions are flags, so one shared bit is enough to rule the mission out. With None
        // the restriction provider is not asked at all.
        if (preventRestriction != UiBuildingRestriction.None
            && (BuildingRestrictionProvider.GetBuildRestriction(building, mission.level - 1) & preventRestriction) != 0) return false;
        // Demolition counts as work here: a slot at level 3 that is being torn down also blocks
        // the mission for level 4.
        return GetSlotInWork(mission, orTornDown: true) == -1;
    }

    int GetSlotInWork(Resp.MissionData mission, bool orTornDown = false)
    {
        var building = Building(mission);
        // A slot under construction is matched by the level below the mission's, so level 3 stands
        // for a mission to reach level 4. Unless orTornDown is set, a demolition at that level is
        // not taken for construction.
        foreach (int slot in BuildingDataProvider.GetNonIdleSlots())
            if (BuildingDataProvider.GetType(slot) == building && BuildingDataProvider.GetLevel(slot) + 1 == mission.level
                && (orTornDown || BuildingDataProvider.GetStatus(slot) != UiBuildingState.Destructing)) return slot;
        return -1;
    }

    /// <summary>Fortifications have builders of their own.</summary>
    UiTroopId GetTroopInTraining(Resp.MissionData mission) =>
        IsFortifyMission(mission) ? TroopProgressProvider.GetProducedFortificationType() : TroopProgressProvider.GetProducedTroopType();

    /// <summary>
    /// The path runs from the power to its group and from the group to the building that hosts it,
    /// so one locked building holds back the research of its whole group.
    /// </summary>
    bool IsTempleLocked(Resp.MissionData mission) =>
        BuildingDataProvider.IsLocked(UiEnumHelper.GetBuildingTypeForDivinePowerGroup(DivinePowersDataProvider.GetGroup(mission.target)));
    string GetPowerInResearch(Resp.MissionData mission) =>
        DivinePowersDataProvider.GetResearchingDivinePowerId(DivinePowersDataProvider.GetGroup(mission.target));
}
