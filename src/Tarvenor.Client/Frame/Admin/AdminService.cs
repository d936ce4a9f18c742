/*
 * Turns each developer action into a request under the service name "game/api". A method picks the
 * command path and builds the body, and the inherited SendRequest takes both. A body is a typed
 * request, a set of named texts from Of or Form, a bare number, or nothing at all. Coordinates,
 * Troops and Power build the bodies that several commands have in common; Power fills one request
 * object that is kept between calls. Answers end in an empty HandleResponse, so a command's effect
 * has to be observed elsewhere.
 */
using Tarvenor.Frame.Services;
using Tarvenor.Net;
using Tarvenor.Vocabulary.Converters;
using static Tarvenor.Frame.Admin.GenericMessages;

namespace Tarvenor.Frame.Admin;

/// <summary>Builds and sends the server's developer commands.</summary>
public sealed class AdminService : TvService, IAdminService
{
    /// <summary>Reused: a command for an alliance power carries the level of the last command for a city's power.</summary>
    readonly Req.DivinePower m_requestDivinePower = new();

    /// <summary>
    /// These entries repeat the paths given to SendRequest further down, letter for letter. Whoever
    /// renames one of those commands must change it here too. "items/add" is listed, while
    /// "items/add/all" is not.
    /// </summary>
    public AdminService() => AllowedConcurrentMethods =
        ["guardians/reset", "troops/injuretroops", "alliance/addgift", "items/add", "reports/addRandomMonsterReport", "taskqueue/expire/premium"];

    public override string ServiceName => "game/api";
    public override IReadOnlyList<Type>? AssociatedResponses => null;

    // City
    public Promise SetResources(int playerId, IReadOnlyDictionary<string, int> resources) => SendRequest("resource/set", new Shr.ResourceItemList
    {
        player = new() { id = playerId },
        items = [.. resources.Select(resource => new Shr.ResourceItem { resourceName = resource.Key, amount = resource.Value })],
    });

    public Promise MaxCity() => SendRequest("city/max_city");
    /// <summary>
    /// The wanted level travels in the field newSlotId: slot 4 to level 10 is sent as slotId 4 and
    /// newSlotId 10.
    /// </summary>
    public void UpgradeBuildingTo(int slotId, int targetLevel) =>
        SendRequest("city/upgrade_building_to", new Req.Building { slotId = slotId, newSlotId = targetLevel });

    public void ResearchDivinePowerTo(string powerId, UiDivinePowerGroup group, int targetLevel)
    {
        // Set before sending, because Power fills in only the id and the group. The value stays in
        // the shared request after this call.
        m_requestDivinePower.level = targetLevel;
        SendRequest("city/research_divine_power_to", Power(powerId, group));
    }

    public void VisitorArrive() => SendRequest("visitor/arrive");
    /// <summary>
    /// Of makes one field of the pair, with the key "seconds" and the number as culture-independent
    /// text, so 90 travels as "90".
    /// </summary>
    public void AttackMe(int seconds) => SendRequest("march/attack_me", Of(("seconds", seconds)));
    public void ExpirePremiumTaskQueues() => SendRequest("taskqueue/expire/premium");
    public void AddSingleItem(string itemId, int amount) => SendRequest("items/add", new Req.ItemBuy { itemId = itemId, amount = amount });
    /// <summary>
    /// Uses the same request type as AddSingleItem but sets no itemId; the path alone tells the two
    /// commands apart.
    /// </summary>
    public void AddAllItems(int amount) => SendRequest("items/add/all", new Req.ItemBuy { amount = amount });

    // Time
    public void AdvanceClock(long seconds) => SendRequest("clock/advance", Of(("seconds", seconds)));
    public void FinishAllWork() => SendRequest("clock/finish_all");

    // Troops
    public Promise AddTroops(int playerId, IReadOnlyDictionary<Shr.TroopId, int> troops) => SendRequest("troops/set", Troops(playerId, troops));
    /// <summary>
    /// The body is built just as for AddTroops, so only the path decides whether the amounts mean
    /// troops to set or troops to injure.
    /// </summary>
    public Promise InjureTroops(int playerId, IReadOnlyDictionary<Shr.TroopId, int> troops) => SendRequest("troops/injuretroops", Troops(playerId, troops));
    public void KillAllTroops() => SendRequest("troops/kill_all");

    // World map
    public Promise TeleportRequest(int x, int z) => SendRequest("city/teleport", Coordinates(x, z));
    public Promise ExpireMapItemRequest(int x, int z) => SendRequest("map/expire_coordinates", Coordinates(x, z));
    public Promise KillApostateInDungeon(int x, int z) => SendRequest("map/kill_apostate", Coordinates(x, z));

    // Player
    public void SetCreationTimestamp(long timestamp) => SendRequest("player/set_creation_date", Of(("timestamp", timestamp)));
    public void SetLastActiveAtTimestamp(long timestamp) => SendRequest("player/set_last_active", Of(("timestamp", timestamp)));
    /// <summary>
    /// Makes two fields of one message: the name goes under "statType" and the number under
    /// "statValue". A call with "power" and 5 sends statType "power" and statValue "5".
    /// </summary>
    public void SetStat(string statType, long value) => SendRequest("player/setStat", Of(("statType", statType), ("statValue", value)));
    public void SetTitle(string title) => SendRequest("player/set_title", Of(("title", title)));
    public void AddVipPoints(int points) => SendRequest("vip/points", Of(("points", points)));
    /// <summary>
    /// The key on the wire is "activeUntil", not the parameter's name. The number is sent as given,
    /// without conversion.
    /// </summary>
    public void SetVipActiveUntilTime(long time) => SendRequest("vip/active_until", Of(("activeUntil", time)));
    public void AddTargetedOffers(string offerId) => SendRequest("offers/cheats/trigger_targeted", new Req.PaymentOffer { offerId = offerId });
    public void ResetSafetyNetRewards() => SendRequest("safetynet/rewards/delete");
    public void ResetSafetyNetRewardsTimer() => SendRequest("safetynet/rewards/resettime");

    // Guardians
    public void GiveGuardian(string guardianId, int level, int evolution) =>
        SendRequest("guardians/give", Of(("guardianId", guardianId), ("level", level), ("evolution", evolution)));
    /// <summary>
    /// The id itself is the whole body, a bare number without a field name, unlike the alliance
    /// building and rally commands, which wrap theirs with Of.
    /// </summary>
    public void ResetGuardian(long guardianId) => SendRequest("guardians/reset", guardianId);
    public void FinishGuardianState(long guardianId) => SendRequest("guardians/finishState", guardianId);
    public void ReleaseAllGuardiansFromCity(int playerId) => SendRequest("guardians/releaseAllFromCity", new Shr.PlayerInfo { id = playerId });
    /// <summary>
    /// Borrows the answer type Guardian as a request body. The guardian's type goes into
    /// guardianId, and the owner is given by name only, without an id.
    /// </summary>
    public void CaptureGuardian(string playerName, string guardianType) =>
        SendRequest("guardians/capture", new Resp.Guardian { guardianId = guardianType, owner = new() { name = playerName } });

    // Reports
    public void CreateMonsterReport() => SendRequest("reports/addRandomMonsterReport");
    public void CreateSpyReports(int x, int z) => SendRequest("reports/add_spy_reports", Coordinates(x, z));
    /// <summary>
    /// Form gives a plain dictionary of texts where Of would give a GenericMessage, so the two
    /// cannot be swapped without changing the shape of the body. Keys must differ from each other,
    /// since a repeated one makes ToDictionary throw.
    /// </summary>
    public void CreateScheduledEventStageMilestoneRewardReport(string eventId, string stageId, int score, int league, int milestone) =>
        SendRequest("reports/addScheduledEventStageMilestoneRewardReport",
            Form(("eventId", eventId), ("stageId", stageId), ("score", score), ("league", league), ("milestone", milestone)));
    /// <summary>
    /// The same form as for the stage milestone, except that the last key is "rank" instead of
    /// "milestone".
    /// </summary>
    public void CreateScheduledEventRankRewardReport(string eventId, string stageId, int score, int league, int rank) =>
        SendRequest("reports/addScheduledEventRankRewardReport",
            Form(("eventId", eventId), ("stageId", stageId), ("score", score), ("league", league), ("rank", rank)));

    // Alliance
    public void AllianceAddGift(string giftType, int expiresInSeconds) =>
        SendRequest("alliance/addgift", Of(("giftName", giftType), ("expiresInSeconds", expiresInSeconds)));
    public void AllianceAddXp(long experience) => SendRequest("alliance/addexperience", Of(("experience", experience)));
    /// <summary>
    /// Each resource name becomes a field key of its own, so two resources make two fields in one
    /// message. SetResources differs: it sends a typed list together with a player id. An empty
    /// dictionary still sends a message, with no fields.
    /// </summary>
    public void SetAllianceResources(IReadOnlyDictionary<string, int> resources) =>
        SendRequest("alliance/resource/set", Of(resources.Select(resource => (resource.Key, (object)resource.Value))));
    public void AddAllianceInventoryItem(string itemId, int amount) =>
        SendRequest("alliance/inventory/add", new Req.ItemBuy { itemId = itemId, amount = amount });
    public void FillAlliance(int members) => SendRequest("alliance/fill", Of(("members", members)));
    public void MaxAllianceDivinePowers() => SendRequest("alliance/max_divine_powers");
    /// <summary>
    /// Sets no level of its own; see Power for what the request then holds.
    /// </summary>
    public void ResearchAllianceDivinePower(string powerId, UiDivinePowerGroup group) => SendRequest("alliance/research_divine_power", Power(powerId, group));
    public void CreateHistoryFromCurrentAllianceDivinePowerLeaderBoard() => SendRequest("alliance/create_history_from_donation_leaderboard");
    public void AddAllianceDivinePowerDonationScore(int progress) => SendRequest("alliance/add_divine_power_score", Of(("progress", progress)));
    public void PromotePlayer() => SendRequest("alliance/promote");
    public void DemotePlayer() => SendRequest("alliance/demote");

    // Alliance buildings
    public void SetAllianceBuildingState(long buildingId, Shr.AllianceBuildingState state) =>
        SendRequest("alliance_building/set_state", Of(("buildingId", buildingId), ("state", state)));
    public void SetAllianceBuildingProgressAmountLeft(long buildingId, int amountLeft) =>
        SendRequest("alliance_building/set_progress_amount_left", Of(("buildingId", buildingId), ("amountLeft", amountLeft)));
    public void TakeOverAllianceBuilding(long buildingId) => SendRequest("alliance_building/take_over", Of(("buildingId", buildingId)));
    public void GiveBackAllianceBuilding(long buildingId) => SendRequest("alliance_building/give_back", Of(("buildingId", buildingId)));

    // Rallies
    public void CallRally() => SendRequest("rally/call");
    public void QuickSupportRally(long rallyId) => SendRequest("rally/quick_support", Of(("rallyId", rallyId)));
    public void ExpireRally(long rallyId) => SendRequest("rally/expire", Of(("rallyId", rallyId)));
    public void SpeedUpRally(long rallyId) => SendRequest("rally/speed_up", Of(("rallyId", rallyId)));

    // Throne wars
    public void SpawnThroneWarsLocations() => SendRequest("throne_wars/spawn_locations");
    public void RemoveThroneWarsLocations() => SendRequest("throne_wars/remove_locations");
    public void StartOrExtendThroneWarsEvent(int duration) => SendRequest("throne_wars/start_or_extend_event", Of(("duration", duration)));
    public void EndThroneWarsEvent() => SendRequest("throne_wars/end_event");
    public void OccupySelectedThroneWarsLocation(string locationId) => SendRequest("throne_wars/occupy_location", Of(("locationId", locationId)));
    public void LeaveSelectedThroneWarsLocation(string locationId) => SendRequest("throne_wars/leave_location", Of(("locationId", locationId)));

    /// <summary>
    /// Nothing calls ResolvePromise here, so the promises handed out by methods such as MaxCity or
    /// AddTroops are not resolved by an answer. Code that waits for one of them would not go on.
    /// </summary>
    protected override void HandleResponse(object? response, ServerActionType action, Headers? headers, string url) { }

    /// <summary>
    /// The map's z goes into the message's y: x 12 and z 30 become x 12 and y 30.
    /// </summary>
    static Shr.Coordinates Coordinates(int x, int z) => new() { x = x, y = z };

    /// <summary>
    /// Makes one entry for each pair in the dictionary and puts the player's id beside the list. An
    /// empty dictionary gives an empty list, not null.
    /// </summary>
    static Req.TroopDataList Troops(int playerId, IReadOnlyDictionary<Shr.TroopId, int> troops) => new()
    {
        player = new() { id = playerId },
        troops = [.. troops.Select(troop => new Req.TroopData { troopId = troop.Key, amount = troop.Value })],
    };

    /// <summary>
    /// Overwrites id and group in the shared request and returns that same object, leaving level as
    /// it was. After a city power was asked for at level 7, level is still 7 when an alliance power
    /// is sent next. A caller that wants another level must set it itself.
    /// </summary>
    Req.DivinePower Power(string id, UiDivinePowerGroup group)
    {
        m_requestDivinePower.id = id;
        m_requestDivinePower.divinePowerGroup = UiEnumHelper.Convert(group);
        return m_requestDivinePower;
    }
}
