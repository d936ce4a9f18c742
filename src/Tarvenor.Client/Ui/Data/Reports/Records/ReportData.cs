/*
 * Holds one report together with the providers needed to interpret it, and answers questions about
 * it through virtual methods. Initialize must run before anything else, as the properties are
 * unset until then, and it replaces them all when the object moves on to another report. Many
 * defaults build on GetLeaderInternal: IsAttacker, GetPlayerRole and GetPlayerInfos ask it, and
 * GetPower in turn uses GetPlayerInfos and IsAttacker. Overriding one of these therefore changes
 * the answers of the others. Methods that receive a list append to it and leave the clearing to
 * the caller.
 */
using Tarvenor.Core;
using Tarvenor.Model.Players;
using Tarvenor.Ui.Data.Cities;
using Tarvenor.Ui.Data.Guardians;
using Tarvenor.Ui.Data.Maps;
using Tarvenor.Ui.Data.Players;
using Tarvenor.Ui.Data.Troops;

namespace Tarvenor.Ui.Data.Reports.Records;

/// <summary>Answers questions about one report. Each kind of report has a subclass that overrides what such reports tell.
/// The defaults describe a report that tells only who went out and what came of it.</summary>
public abstract class ReportData
{
    /// <summary>
    /// Scratch list shared by all instances. GetPower clears and refills it on each call, so its
    /// content must not be kept, and two such calls must not overlap.
    /// </summary>
    static readonly List<UiPlayerInfo> s_playerIds = [];

    public Resp.Report Report { get; private set; }
    /// <summary>The part of the report that the subclass understands.</summary>
    public object SubReport { get; private set; }

    protected ITroopDataProvider TroopDataProvider { get; private set; }
    protected IGuardianDataProvider GuardianDataProvider { get; private set; }
    protected IMonsterDataProvider MonsterDataProvider { get; private set; }
    protected ICityDataProvider CityDataProvider { get; private set; }
    protected PlayerModel PlayerModel { get; private set; }

    /// <summary>
    /// A report without a header is not expected here; Summary and all that rests on it would
    /// throw.
    /// </summary>
    protected Resp.ReportHeader Header => Report.header!;
    protected Shr.ReportSummary Summary => Header.summary;
    /// <summary>
    /// Tells which side the recipient is on: true puts him among the attackers, false among the
    /// defenders. The default leader and map position depend on it.
    /// </summary>
    protected bool IsAttackReport => Summary.IsAttackSummary();

    /// <summary>The object is used again for the next report.</summary>
    public virtual void Initialize(PlayerModel playerModel, ITroopDataProvider troopData, IGuardianDataProvider guardianData,
        IMonsterDataProvider monsterData, ICityDataProvider cityDataProvider, Resp.Report report, object reportData)
    {
        (PlayerModel, TroopDataProvider, GuardianDataProvider) = (playerModel, troopData, guardianData);
        (MonsterDataProvider, CityDataProvider) = (monsterData, cityDataProvider);
        (Report, SubReport) = (report, reportData);
    }

    public virtual UiPlayerInfo GetRescuer() => UiPlayerInfo.m_null;
    /// <summary>
    /// Needs only the header, so it can answer before the content is loaded. Without coordinates it
    /// returns false and leaves x and y as they were.
    /// </summary>
    public virtual bool GetReportMapPosition(ref int x, ref int y) => GetCoordinates(Header.summaryData?.coordinates, ref x, ref y);

    /// <param name="playerId">Below 1 for the guardians of all players.</param>
    public virtual List<ReportGuardian>? GetGuardians(ReportGuardianType type, long playerId) => null;
    /// <summary>
    /// Override this together with GetGuardians, since the two defaults do not call each other.
    /// </summary>
    public virtual bool HasGuardians(ReportGuardianType type, long playerId) => false;
    public virtual bool HasLosses() => false;
    public virtual Resp.AllianceBuildingInfo? GetAllianceBuildingInfo() => null;
    public virtual Shr.AllianceBuildingType GetAllianceBuildingType() => Shr.AllianceBuildingType.AllianceBuildingType_INVALID;
    public virtual List<Shr.BattleStatistics> GetBattleStatistics(bool attacker) => [];

    /// <summary>Who leads the side; null if nobody is known.</summary>
    public virtual Shr.PlayerInfo? GetLeaderInternal(bool attacker) => IsAttackReport == attacker ? Report.report?.recipient ?? PlayerModel.PlayerInfo : null;

    /// <summary>The players whose troops took part. "Owner index" fields count in this list.</summary>
    public virtual IReadOnlyList<Shr.PlayerInfo> GetTroopOwners() => [];
    /// <summary>Both forms add to the list. False if the report tells of no troops there.</summary>
    public virtual bool GetTroops(List<ReportTroop> result, long playerId) => false;
    public virtual bool GetTroops(List<ReportTroop> result, bool attacker) => false;
    public virtual long GetLostPower(long playerId) => 0;
    public virtual long GetLostPower(bool attacker) => 0;

    /// <summary>
    /// With no known attacking leader the id compared is null, which equals no player id, so the
    /// answer is false.
    /// </summary>
    public virtual bool IsAttacker(long playerId) => GetLeaderInternal(true)?.id == playerId;

    /// <summary>
    /// The recipient's side is placed at his city, the other side at the place of the report. For
    /// an attack report, attacker = true gives the city and attacker = false the place. If that
    /// place is unknown, the result is false and both values stay -1.
    /// </summary>
    public virtual bool GetParticipantMapPosition(bool attacker, ref int x, ref int y)
    {
        (x, y) = (-1, -1);
        if (IsAttackReport != attacker) return GetReportMapPosition(ref x, ref y);
        // The city stored in the report goes first; the player's present city only stands in when
        // the report names none.
        if (GetCoordinates(Report.report?.recipientCity, ref x, ref y)) return true;
        (x, y) = (CityDataProvider.PlayerCityPosition.x, CityDataProvider.PlayerCityPosition.y);
        return true;
    }

    public virtual IReadOnlyList<Resp.Reward> GetRewards() => [];
    public virtual IReadOnlyList<Shr.ResourceItem> GetResources() => [];
    public virtual IReadOnlyList<Shr.ResourceItem> GetResourcesLeft() => [];
    public virtual bool GetApostateInfo(ref ApostateData data) => false;
    public virtual bool GetMonsterInfo(ref ReportMonster monster) => false;
    public virtual bool GetShrineInfo(ref ReportShrine shrine) => false;

    /// <summary>
    /// Combines two flags, so the leader of the attack gets Leader and Attacker at once. Whoever is
    /// not found to be an attacker counts as Defender, even a player who took no part.
    /// </summary>
    public virtual ReportParticipantRole GetPlayerRole(long playerId)
    {
        bool isLeader = GetLeaderInternal(true)?.id == playerId || GetLeaderInternal(false)?.id == playerId;
        return (isLeader ? ReportParticipantRole.Leader : 0) | (IsAttacker(playerId) ? ReportParticipantRole.Attacker : ReportParticipantRole.Defender);
    }

    /// <summary>Adds the players of one side, the leader first.</summary>
    public virtual bool GetPlayerInfos(List<UiPlayerInfo> playerIds, bool attackers)
    {
        // Only the leader is known by default; subclasses that know more participants add them in
        // their override.
        if (GetLeaderInternal(attackers) is not { } leader) return false;
        playerIds.Add(new(leader));
        return true;
    }

    /// <summary>The player's part of his side's power.</summary>
    public virtual bool GetPower(long playerId, out long ownPower, out long totalPower)
    {
        ownPower = totalPower = 0;
        // GetPlayerInfos appends, so players of an earlier call would otherwise be counted again.
        s_playerIds.Clear();
        GetPlayerInfos(s_playerIds, IsAttacker(playerId));
        foreach (var player in s_playerIds)
        {
            totalPower += player.power;
            // If player 7 has power 300 and his only companion 100, asking for 7 gives 300 of 400.
            // A player who is missing from the list gets 0 of the side's total.
            if (player.id == playerId) ownPower += player.power;
        }
        return s_playerIds.Count > 0;
    }

    /// <summary>In percent; -1 for what was not spied on.</summary>
    public virtual int GetAccuracy(ReportTroopType type) => -1;
    public virtual bool GetElementalValues(List<ReportElementalEntry> entries) => false;
    public virtual IReadOnlyList<Shr.Modifier> GetModifiers(bool attacker) => [];

    public virtual bool GetBattlePhaseResult(out BattlePhaseResult siege, out BattlePhaseResult field)
    {
        siege = field = BattlePhaseResult.Invalid;
        return false;
    }

    /// <summary>
    /// On null neither x nor y is touched, so a caller who wants a default must set it beforehand.
    /// </summary>
    protected static bool GetCoordinates(Shr.Coordinates? coordinates, ref int x, ref int y)
    {
        if (coordinates == null) return false;
        (x, y) = (coordinates.x, coordinates.y);
        return true;
    }

    /// <summary>
    /// Null means the report has no such list, an empty result that no guardian in it belongs to
    /// the player. A guardian without an owner is found only with a player id below 1.
    /// </summary>
    protected static List<ReportGuardian>? FilterGuardiansByPlayer(long playerId, IReadOnlyList<Shr.GuardianValues>? guardians) =>
        guardians == null ? null
            : [.. guardians.Where(guardian => playerId < 1 || guardian.guardian?.owner?.id == playerId).Select(ReportDataConverters.ConvertGuardian)];

    /// <summary>
    /// Uses the same test as FilterGuardiansByPlayer, and the two must stay alike; a missing list
    /// counts as no guardian.
    /// </summary>
    protected static bool ContainsGuardianForPlayer(IReadOnlyList<Shr.GuardianValues>? guardians, long playerId) =>
        guardians?.Any(guardian => playerId < 1 || guardian.guardian?.owner?.id == playerId) ?? false;

    /// <summary>Adds the power of guardians to both sums.</summary>
    protected void GetPower(ref long myPower, ref long totalPower, long playerId, IReadOnlyList<ReportGuardian>? guardians)
    {
        // Adds to the sums without resetting them, so the caller must have set them first. A null
        // list changes nothing.
        foreach (var guardian in guardians ?? [])
        {
            // Computed from the guardian's state in the report, gear included, so the gear must
            // have been converted beforehand to count.
            long power = GuardianDataProvider.GetPower(guardian.type, guardian.level, guardian.evolution, guardian.gear);
            totalPower += power;
            if (guardian.owner.id == playerId) myPower += power;
        }
    }
}
