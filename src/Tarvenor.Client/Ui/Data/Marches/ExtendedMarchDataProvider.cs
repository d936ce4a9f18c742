/*
 * Answers from the march details that the server sent, either by march id through Get and TypeOf
 * or over the player's own list through OwnMarches. Lookups by id do not check whose march it is;
 * HasCurrentMarch does that. An unknown id becomes null in Get and MarchType_INVALID in TypeOf,
 * which the other methods turn into their neutral answers. Only IsMarchUnderAttack looks further,
 * at the incoming reports.
 */
using Tarvenor.Frame.ServerTime;
using Tarvenor.Model.Marches;
using Tarvenor.Rules;
using Tarvenor.Ui.Data.Players;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Vocabulary.Converters;
using Tarvenor.WorldMap.Data;
using static Tarvenor.Proto.Shared.MarchType;

namespace Tarvenor.Ui.Data.Marches;

/// <summary>Reads the player's own marches.</summary>
public sealed class ExtendedMarchDataProvider : IExtendedMarchDataProvider
{
    /// <summary>
    /// Scratch list of IsMarchUnderAttack, kept to spare a new list on each call. Its content has
    /// no meaning outside that method.
    /// </summary>
    List<long> m_idBuffer = [];

    [Inject] public ExtendedMarchModel ExtendedMarchModel { get; set; }
    [Inject] public IPlayerDataProvider PlayerDataProvider { get; set; }
    [Inject] public IIncomingReportsDataProvider IncomingReportsDataProvider { get; set; }
    [Inject] public IMarchDataProvider MarchDataProvider { get; set; }
    [Inject] public ServerTimeModel ServerTimeModel { get; set; }

    public IReadOnlyList<Resp.ExtendedMarch> GetCurrentMarches() => (IReadOnlyList<Resp.ExtendedMarch>?)OwnMarches ?? [];
    public bool HasAnyMarch() => OwnMarches is { Count: > 0 };
    public bool HasMarchOfType(UiMarchType type) => OwnMarches?.Exists(march => march.march!.marchType == UiEnumHelper.Convert(type)) == true;
    /// <summary>
    /// An unknown march has no player id, so it does not count as the player's.
    /// </summary>
    public bool HasCurrentMarch(long marchId) => GetPlayerInfo(marchId)?.id == PlayerDataProvider.GetId();

    public bool IsMarchCountMaxReached() => GetCurrentLimitRelevantMarchesCount() >= MarchDataProvider.GetMaxConcurrentMarchCount();
    public int GetCurrentLimitRelevantMarchesCount() => OwnMarches?.Count(march => march.march!.marchType != MarchType_RETURNING_GUARDIAN) ?? 0;
    /// <summary>
    /// With a limit of 1 nothing is promoted, even when it is reached; with a limit of 2, the
    /// second march that counts is enough.
    /// </summary>
    public bool ShouldPromotePremiumMarches() => MarchDataProvider.GetMaxConcurrentMarchCount() > 1 && IsMarchCountMaxReached();

    /// <summary>
    /// With start 100, arrival 200 and time 150, the share is 50 of 100. An unknown march gives 0
    /// here, while GetDurationProgress of AffairMarchDataProvider gives 1.
    /// </summary>
    public float GetProgress(long marchId) =>
        Get(marchId) is { } march ? Share.Of(ServerTimeModel.CurrentTimeDouble - march.startAt, march.arrivalAt - march.startAt) : 0;
    /// <summary>
    /// Clamped before the cast, since a negative difference after the arrival would otherwise wrap
    /// to a huge number.
    /// </summary>
    public uint GetRemainingMarchDuration(long marchId) =>
        Get(marchId) is { } march ? (uint)Math.Clamp(march.arrivalAt - ServerTimeModel.CurrentTime, 0, uint.MaxValue) : 0;

    public UiMarchType GetMarchType(long marchId) => UiEnumHelper.Convert(TypeOf(marchId));
    public WmMarchType GetWmMarchType(long marchId) => MapDataMarch.ConvertMarchType(TypeOf(marchId));
    /// <summary>
    /// Counts the way home as well as the way out.
    /// </summary>
    public bool IsFighterMarch(long marchId) => TypeOf(marchId) is MarchType_PLUNDER or MarchType_MONSTERATTACK or MarchType_RALLY_ATTACK
        or MarchType_RETURNING_ARMY or MarchType_RETURNING_MONSTERATTACK or MarchType_RETURNING_RALLY;
    public bool IsTradingMarch(long marchId) => TypeOf(marchId) is MarchType_TRADE or MarchType_RETURNING_TRADE;
    public bool IsReinforcingMarch(long marchId) => TypeOf(marchId) is MarchType_REINFORCEMENT or MarchType_RETURNING_REINFORCEMENT;
    public bool IsReturningMonsterAttackMarch(long marchId) => TypeOf(marchId) == MarchType_RETURNING_MONSTERATTACK;
    public bool HasInjuredTroops(long marchId) => ExtendedMarchModel.Get(marchId)?.army?.troops.Exists(troop => troop.inHospitalAmount != 0) == true;
    public int GetInjuredAmount() => GetCurrentMarches().Sum(march => march.army?.troops.Sum(troop => troop.inHospitalAmount) ?? 0);

    public bool IsMarchUnderAttack(long marchId)
    {
        // Only a march that occupies its target can be under attack; for others the reports are
        // not read.
        if (GetMarchType(marchId) != UiMarchType.Occupying || GetTargetCoordinates(marchId) is not { } target) return false;
        IncomingReportsDataProvider.GetAllIncomingReportIds(ref m_idBuffer);
        foreach (long id in m_idBuffer)
        {
            // Reinforcements, trades and other reports that are not attacks are passed over.
            if (!IncomingReportsDataProvider.IsIncomingAttack(id)) continue;
            // The attack must aim at the very tile that the march holds. A report without
            // coordinates cannot match.
            if (IncomingReportsDataProvider.GetCoordinates(id) is { } attacked && attacked.x == target.x && attacked.y == target.y) return true;
        }
        return false;
    }

    public Shr.PlayerInfo? GetPlayerInfo(long marchId) => Get(marchId)?.player;
    public Shr.Coordinates? GetTargetCoordinates(long marchId) => Get(marchId)?.target;
    public string GetTargetPlayerName(long marchId) => ExtendedMarchModel.Get(marchId)?.targetPlayer?.name ?? "";
    public string GetTargetAllianceTag(long marchId) => ExtendedMarchModel.Get(marchId)?.targetPlayer?.alliance?.tag ?? "";
    /// <summary>
    /// The key is read as a guardian's name only if the target is a monster; other targets give an
    /// empty text.
    /// </summary>
    public string GetTargetMonsterName(long marchId) =>
        ExtendedMarchModel.Get(marchId) is { targetType: Shr.TargetType.TargetType_MONSTER } march
            ? UiTextTools.GetGuardianName(march.targetLocaKey) ?? "" : "";

    /// <summary>
    /// Only the two outgoing types match, so an army on its way home no longer counts.
    /// </summary>
    public bool HasOutgoingAttackMarchToPlayerOfAlliance(string allianceTag) => OwnMarches?.Exists(
        march => march.march!.marchType is MarchType_PLUNDER or MarchType_ATTACK && march.targetPlayer?.alliance?.tag == allianceTag) == true;

    /// <summary>
    /// Read anew on each use, so it follows the model and the player's id. It may be null, which
    /// its users have to handle.
    /// </summary>
    List<Resp.ExtendedMarch>? OwnMarches => ExtendedMarchModel.GetByPlayer(PlayerDataProvider.GetId());

    Resp.March? Get(long marchId) => ExtendedMarchModel.Get(marchId)?.march;
    Shr.MarchType TypeOf(long marchId) => Get(marchId)?.marchType ?? MarchType_INVALID;
}
