namespace Tarvenor.Ui.Data.Alliances;

/// <summary>Alliances: the player's own, the known ones, and those that were searched for. Who has none gets -1, "" or 0.</summary>
public partial interface IAllianceDataProvider
{
    bool IsPartOfAlliance();
    int GetAllianceId();
    string GetAllianceName();
    string GetAllianceTag();
    string GetAllianceInternalDescription();
    /// <summary>0 before the details of the own alliance are there.</summary>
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
    /// <summary>Joining needs a request.</summary>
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

    /// <summary>What the buttons to the alliance's screens count.</summary>
    int GetAllianceActionButtonCounterValue();
    int GetAllianceResearchActionButtonCounterValue();
    /// <summary>1 if a power of the alliance can be researched now.</summary>
    int GetADPReadyToResearchCount();
    /// <summary>The same for the alliance's buildings.</summary>
    int GetABDPReadyToResearchCount();
    int GetAllianceLeaderboardUnclaimedRewardsCount();
    int GetMaxRallyParticipantSlotCount();
}
