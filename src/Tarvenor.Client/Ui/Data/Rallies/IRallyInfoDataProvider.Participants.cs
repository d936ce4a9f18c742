/*
 * Describes the people in a rally: who called it, who joined, with which troops, and how far their
 * marches to the initiator are. Most lookups take a rally id, and those about one person a player
 * id as well. Methods that fill a list or dictionary use the one the caller passes in.
 */
using Tarvenor.Core;

namespace Tarvenor.Ui.Data.Rallies;

/// <summary>Who takes part. Who called the rally is no participant in the lists, but has joined.</summary>
public partial interface IRallyInfoDataProvider
{
    int GetInitiatorId(long targetId, long targetChildId);
    string GetInitiatorName(long rallyId);
    bool GetInitiatorAllianceInfo(long rallyId, out string allianceName, out string allianceTag);
    bool GetInitiatorInfo(long rallyId, out int playerId, out string? name, out int avatar, out IntVector2 mapLocation);
    bool GetInitiatorGuardianData(long rallyId, out string guardianId, out int evolutionLevel, out int level);
    IntVector2 GetInitiatorLocation(long rallyId);

    void GetParticipantPlayerIds(long rallyId, List<int> playerIds);
    bool GetParticipantInfo(long rallyId, int playerId, out string? name, out int avatar);
    int GetMaxParticipantSlotCount();
    /// <summary>
    /// Includes the initiator's troops, unlike the participant lists.
    /// </summary>
    int GetTotalTroopAmount(long rallyId, bool injured);
    int GetTroopAmount(long rallyId, int playerId, bool injured);
    bool GetTroopData(long rallyId, int playerId, Dictionary<UiTroopId, int> troops);
    bool GetTroopCapacity(long rallyId, out long currentCapacity, out long maxCapacity);
    long GetRemainingTroopCapacity(long rallyId);
    bool IsJoinable(long rallyId);
    bool AlreadyJoinedRally(long rallyId);

    bool IsPlayerMarchingToInitiator(long rallyId, int playerId);
    /// <summary>
    /// -1 if the player is not in the rally, 0 once the arrival time has passed.
    /// </summary>
    long GetPlayerRemainingMarchingTime(long rallyId, int playerId);
    float GetPlayerRemainingMarchingProgress(long rallyId, int playerId);
    long GetPlayerMarchId(long rallyId, int playerId);

    List<Resp.RallyInfo> GetPlayerRallies();
    /// <summary>
    /// Leaves out a rally if the march of its initiator or of any participant is among the given
    /// ids.
    /// </summary>
    List<Resp.RallyInfo> GetPlayerRalliesWithoutOwnRunningMarches(IReadOnlyCollection<long> runningMarchIds);
    bool IsPlayerPartOfAnyRally(int playerId);
    bool IsPlayerPartOfAnyPvPRally(int playerId);
    void GetPlayerParticipatingPvPRallyIds(int playerId, List<long> pvpRallyIds);
}
