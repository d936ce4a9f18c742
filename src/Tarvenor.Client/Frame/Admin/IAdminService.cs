/*
 * Lists the developer commands, grouped by the part of the game they touch. AdminService
 * implements each as a single request and passes ids, amounts and times on as given. Methods that
 * return a Promise are sent in the same way as the void ones, which merely drop the promise they
 * get from SendRequest.
 */
using Tarvenor.Net;

namespace Tarvenor.Frame.Admin;

/// <summary>Sends developer commands. Only a server in developer mode obeys, always for the logged-in player. The effects arrive as ordinary pushes.
/// No answer resolves the returned promises; send through `OrderSender` to learn what became of a command.</summary>
public interface IAdminService : IService
{
    // City
    Promise SetResources(int playerId, IReadOnlyDictionary<string, int> resources);
    Promise MaxCity();
    void UpgradeBuildingTo(int slotId, int targetLevel);
    void ResearchDivinePowerTo(string powerId, UiDivinePowerGroup group, int targetLevel);
    void VisitorArrive();
    /// <summary>A neighbour's army reaches the player's city after so many seconds.</summary>
    void AttackMe(int seconds);
    void ExpirePremiumTaskQueues();
    void AddSingleItem(string itemId, int amount);
    /// <summary>
    /// Takes no item id: the one amount is sent for the command as a whole.
    /// </summary>
    void AddAllItems(int amount);

    // Time
    void AdvanceClock(long seconds);
    void FinishAllWork();

    // Troops
    Promise AddTroops(int playerId, IReadOnlyDictionary<Shr.TroopId, int> troops);
    /// <summary>
    /// One request carries the whole dictionary, so two kinds of troops make two entries, each with
    /// its own amount.
    /// </summary>
    Promise InjureTroops(int playerId, IReadOnlyDictionary<Shr.TroopId, int> troops);
    void KillAllTroops();

    // World map
    Promise TeleportRequest(int x, int z);
    Promise ExpireMapItemRequest(int x, int z);
    Promise KillApostateInDungeon(int x, int z);

    // Player
    void SetCreationTimestamp(long timestamp);
    void SetLastActiveAtTimestamp(long timestamp);
    /// <summary>
    /// The name is free text that goes out unchanged, so the compiler cannot catch a misspelt one.
    /// </summary>
    void SetStat(string statType, long value);
    void SetTitle(string title);
    void AddVipPoints(int points);
    void SetVipActiveUntilTime(long time);
    void AddTargetedOffers(string offerId);
    void ResetSafetyNetRewards();
    void ResetSafetyNetRewardsTimer();

    // Guardians
    void GiveGuardian(string guardianId, int level, int evolution);
    void ResetGuardian(long guardianId);
    void FinishGuardianState(long guardianId);
    void ReleaseAllGuardiansFromCity(int playerId);
    /// <summary>
    /// Takes the guardian's type as text and the owner's name, where ResetGuardian and
    /// FinishGuardianState take a numeric guardian id.
    /// </summary>
    void CaptureGuardian(string playerName, string guardianType);

    // Reports
    void CreateMonsterReport();
    void CreateSpyReports(int x, int z);
    void CreateScheduledEventStageMilestoneRewardReport(string eventId, string stageId, int score, int league, int milestone);
    void CreateScheduledEventRankRewardReport(string eventId, string stageId, int score, int league, int rank);

    // Alliance
    void AllianceAddGift(string giftType, int expiresInSeconds);
    void AllianceAddXp(long experience);
    /// <summary>
    /// The keys become the field names of the message, so they must be spelt as the server knows
    /// them. No player or alliance id is sent along.
    /// </summary>
    void SetAllianceResources(IReadOnlyDictionary<string, int> resources);
    void AddAllianceInventoryItem(string itemId, int amount);
    void FillAlliance(int members);
    void MaxAllianceDivinePowers();
    /// <summary>
    /// Has no parameter for a level, yet the request has one: it carries the level last given to
    /// ResearchDivinePowerTo.
    /// </summary>
    void ResearchAllianceDivinePower(string powerId, UiDivinePowerGroup group);
    void CreateHistoryFromCurrentAllianceDivinePowerLeaderBoard();
    void AddAllianceDivinePowerDonationScore(int progress);
    void PromotePlayer();
    void DemotePlayer();

    // Alliance buildings
    void SetAllianceBuildingState(long buildingId, Shr.AllianceBuildingState state);
    /// <summary>
    /// The amount is what is left, not what has been done, and it is sent as an absolute number.
    /// </summary>
    void SetAllianceBuildingProgressAmountLeft(long buildingId, int amountLeft);
    void TakeOverAllianceBuilding(long buildingId);
    void GiveBackAllianceBuilding(long buildingId);

    // Rallies
    void CallRally();
    void QuickSupportRally(long rallyId);
    void ExpireRally(long rallyId);
    void SpeedUpRally(long rallyId);

    // Throne wars
    void SpawnThroneWarsLocations();
    void RemoveThroneWarsLocations();
    void StartOrExtendThroneWarsEvent(int duration);
    void EndThroneWarsEvent();
    void OccupySelectedThroneWarsLocation(string locationId);
    void LeaveSelectedThroneWarsLocation(string locationId);
}
