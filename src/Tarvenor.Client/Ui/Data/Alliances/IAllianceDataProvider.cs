namespace Tarvenor.Ui.Data.Alliances;

/// Alliances: the player's own, the known ones, and those that were searched for. Who has none gets -1, "" or 0.
public partial interface IAllianceDataProvider
{
    bool IsPartOfAlliance();
    int GetAllianceId();
    string GetAllianceName();
    string GetAllianceTag();
    string GetAllianceInternalDescription();
    /// 0 before the details of the own alliance are there.
    int GetCurrentAllianceOwnerId();
    UiAllianceRank GetOwnRank();

    Shr.AllianceInfo? GetAllianceInfoById(int allianceId);
    Shr.AllianceInfo? GetAllianceInfo(int index);
    int GetAlliancesCount();
    List<int> GetAlliancesSearchResult();
    string GetAllianceName(int allianceId);
    string GetAllianceTag(int allianceId);
    int GetAllianceMembersCount(int allianceId);
    long GetAlliancePower(int allianceId);
    string GetAllianceOwnerName(int allianceId);
    string GetAllianceDescription(int allianceId);
    /// Joining needs a request.
    bool IsLocked(int allianceId);
    string GetAllianceLanguage(int allianceId);
    int GetAllianceLevel(int allianceId);
    long GetAllianceXp(int allianceId);
    int GetAllianceMembersMaximum(int allianceId);

    int GetAllianceNameCharLimit();
    int GetAllianceTagCharLimit();
    int GetAllianceNameCharMin();
    bool CanCreateAllianceWithNoCost();
    int GetMinPalaceLevelForFreeAllianceCreation();
    int GetEarlyAllianceCreationPremiumCost();

    /// <param name="permission">One of them, not several.</param>
    bool HasPermission(UiAlliancePermission permission);
    /// <param name="targetMemberIndex">Whom it would concern; -1 for nobody.</param>
    bool HasPermission(UiAlliancePermission permission, int targetMemberIndex, int allianceId);

    bool CanRequestJoin(int allianceId);
    bool HasAppliedTo(int allianceId);
    int GetJoinRequestCount();
    JoinRequestData GetJoinRequest(int index);
    bool HasJoinRequest(long requestId);

    /// What the buttons to the alliance's screens count.
    int GetAllianceActionButtonCounterValue();
    int GetAllianceResearchActionButtonCounterValue();
    /// 1 if a power of the alliance can be researched now.
    int GetADPReadyToResearchCount();
    /// The same for the alliance's buildings.
    int GetABDPReadyToResearchCount();
    int GetAllianceLeaderboardUnclaimedRewardsCount();
    int GetMaxRallyParticipantSlotCount();
}
