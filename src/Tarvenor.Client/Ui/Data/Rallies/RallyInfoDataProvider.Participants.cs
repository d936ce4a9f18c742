/*
 * Answers who is in a rally, with which troops, and whether there is room for more. The initiator
 * is stored apart from the participants, so each method has to decide whether to include him: Find
 * looks at both, while the participant lists leave him out. Describe and Count turn one entry into
 * its player data or troop number and accept null, so an unknown rally or player needs no separate
 * check before them.
 */
using Tarvenor.Core;
using Tarvenor.Ui.Data.Troops;

namespace Tarvenor.Ui.Data.Rallies;

/// <summary>Reads who takes part in a rally, with which troops, and who can still join.</summary>
public sealed partial class RallyInfoDataProvider
{
    public int GetInitiatorId(long targetId, long targetChildId) => RallyModel.Get(targetId, targetChildId)?.initiator?.playerInfo?.id ?? -1;
    public string GetInitiatorName(long rallyId) => Get(rallyId)?.initiator?.playerInfo?.name ?? "";

    /// <summary>
    /// Also false for an initiator without an alliance; both texts are then empty.
    /// </summary>
    public bool GetInitiatorAllianceInfo(long rallyId, out string allianceName, out string allianceTag)
    {
        var alliance = Get(rallyId)?.initiator?.playerInfo?.alliance;
        (allianceName, allianceTag) = (alliance?.name ?? "", alliance?.tag ?? "");
        return alliance != null;
    }

    public bool GetInitiatorInfo(long rallyId, out int playerId, out string? name, out int avatar, out IntVector2 mapLocation)
    {
        bool isKnown = Describe(Get(rallyId)?.initiator, out playerId, out name, out avatar);
        // The place is only looked up for a known initiator, so false comes with an invalid
        // location.
        mapLocation = isKnown ? GetInitiatorLocation(rallyId) : IntVector2.s_invalid;
        return isKnown;
    }

    /// <summary>Also false for an army without a guardian.</summary>
    public bool GetInitiatorGuardianData(long rallyId, out string guardianId, out int evolutionLevel, out int level) =>
        ArmyContents.ReadGuardian(Get(rallyId)?.initiator?.army, out guardianId, out evolutionLevel, out level) && guardianId != "";

    public IntVector2 GetInitiatorLocation(long rallyId) => PlaceOf(Get(rallyId)?.initiatorCoordinates);

    public void GetParticipantPlayerIds(long rallyId, List<int> playerIds)
    {
        playerIds.Clear();
        // An entry without player data is added as -1, which keeps the list as long as the list of
        // participants.
        foreach (var participant in Get(rallyId)?.participants ?? []) playerIds.Add(participant.playerInfo?.id ?? -1);
    }

    /// <summary>
    /// Searches the participants only, so the initiator's id gives false here, although
    /// GetTroopAmount and GetTroopData do find him.
    /// </summary>
    public bool GetParticipantInfo(long rallyId, int playerId, out string? name, out int avatar) =>
        Describe(Get(rallyId)?.participants.Find(participant => participant.playerInfo?.id == playerId), out _, out name, out avatar);

    /// <summary>
    /// The base number from the startup data, raised or lowered by the player's modifiers.
    /// </summary>
    public int GetMaxParticipantSlotCount() =>
        (int)ModifierDataProvider.ApplyModifiersLong(StartupDataModel.GetMaxRallyParticipantCount(), UiModifierTarget.MaxRallyParticipants);

    /// <summary>
    /// The initiator is added separately because the participants do not contain him.
    /// </summary>
    public int GetTotalTroopAmount(long rallyId, bool injured) =>
        Get(rallyId) is { } rally ? Count(rally.initiator, injured) + rally.participants.Sum(participant => Count(participant, injured)) : 0;

    public int GetTroopAmount(long rallyId, int playerId, bool injured) => Count(Find(rallyId, playerId), injured);

    public bool GetTroopData(long rallyId, int playerId, Dictionary<UiTroopId, int> troops) =>
        ArmyContents.ReadTroops(Find(rallyId, playerId)?.army, troops);

    public bool GetTroopCapacity(long rallyId, out long currentCapacity, out long maxCapacity)
    {
        var rally = Get(rallyId);
        (currentCapacity, maxCapacity) = (rally?.currentTroopCapacity ?? 0, rally?.maxTroopCapacity ?? 0);
        return rally != null;
    }

    /// <summary>
    /// With a maximum of 10000 and 7500 taken, 2500 remain. An unknown rally gives 0, the same as a
    /// full one.
    /// </summary>
    public long GetRemainingTroopCapacity(long rallyId) => Get(rallyId) is { } rally ? rally.maxTroopCapacity - rally.currentTroopCapacity : 0;

    /// <summary>
    /// Needs a free slot, free troop capacity and a rally that has not set out. The initiator takes
    /// up no slot, as only participants are counted. Whether the player has already joined is not
    /// tested here; AlreadyJoinedRally tells that.
    /// </summary>
    public bool IsJoinable(long rallyId) => Get(rallyId) is { } rally && rally.participants.Count < GetMaxParticipantSlotCount()
        && rally.currentTroopCapacity < rally.maxTroopCapacity && GetRallyState(rallyId) == UiRallyState.WaitingToBeLaunched;

    /// <summary>
    /// True for the initiator as well, since Find checks him first.
    /// </summary>
    public bool AlreadyJoinedRally(long rallyId) => Find(rallyId, PlayerDataProvider.GetId()) != null;

    /// <summary>
    /// An arrival time of -1 marks that no march is under way. The test does not look at the clock,
    /// so it stays true after the arrival time until the data changes.
    /// </summary>
    public bool IsPlayerMarchingToInitiator(long rallyId, int playerId) => Find(rallyId, playerId) is { marchArrivalAt: not -1 };
    /// <summary>
    /// An arrival at 1000 gives 60 at 940 and 0 from 1000 on. -1 is kept for a player who is not in
    /// the rally.
    /// </summary>
    public long GetPlayerRemainingMarchingTime(long rallyId, int playerId) =>
        Find(rallyId, playerId) is { } participant ? Math.Max(0, participant.marchArrivalAt - Now) : -1;
    /// <summary>
    /// -1 lies outside the range of a progress and means that the player is not in the rally.
    /// </summary>
    public float GetPlayerRemainingMarchingProgress(long rallyId, int playerId) =>
        Find(rallyId, playerId) is { } participant ? Progress(participant.marchStartedAt, participant.marchArrivalAt) : -1;
    public long GetPlayerMarchId(long rallyId, int playerId) => Find(rallyId, playerId)?.marchId ?? -1;

    public List<Resp.RallyInfo> GetPlayerRallies() => RallyModel.GetByPlayer(PlayerDataProvider.GetId());

    /// <summary>
    /// The initiator is appended so that his march counts too, and the null test covers a rally
    /// without one. If march 7 is running, a rally in which anybody has march 7 is dropped.
    /// </summary>
    public List<Resp.RallyInfo> GetPlayerRalliesWithoutOwnRunningMarches(IReadOnlyCollection<long> runningMarchIds) => GetPlayerRallies().FindAll(
        rally => !rally.participants.Append(rally.initiator).Any(participant => participant != null && runningMarchIds.Contains(participant.marchId)));

    public bool IsPlayerPartOfAnyRally(int playerId) => RallyModel.IsPlayerPartOfAnyRally(playerId);
    public bool IsPlayerPartOfAnyPvPRally(int playerId) => RallyModel.IsPlayerPartOfAnyPvPRally(playerId);
    public void GetPlayerParticipatingPvPRallyIds(int playerId, List<long> pvpRallyIds) => RallyModel.GetPlayerParticipatingPvPRallyIds(playerId, pvpRallyIds);

    /// <summary>Whoever called the rally, or somebody who has joined it.</summary>
    Resp.RallyParticipant? Find(long rallyId, int playerId) => Get(rallyId) is not { } rally ? null
        : rally.initiator?.playerInfo?.id == playerId ? rally.initiator
        : rally.participants.Find(participant => participant.playerInfo?.id == playerId);

    /// <summary>The player has his present name, also if the rally still has an older one.</summary>
    bool Describe(Resp.RallyParticipant? participant, out int playerId, out string? name, out int avatar)
    {
        var player = participant?.playerInfo;
        (playerId, name, avatar) = (player?.id ?? 0, player?.name, player?.avatar ?? 0);
        // The null test keeps the name empty when there is no player, whose id was set to 0 above.
        if (player != null && playerId == PlayerDataProvider.GetId()) name = PlayerDataProvider.GetName();
        return player != null;
    }

    /// <summary>
    /// Counts one kind of troops, not the sum: an entry with amount 50 and inHospitalAmount 8 adds
    /// 50, or 8 if injured is set. Without a participant or an army the result is 0.
    /// </summary>
    static int Count(Resp.RallyParticipant? participant, bool injured) =>
        participant?.army?.troops.Sum(troop => injured ? troop.inHospitalAmount : troop.amount) ?? 0;
}
