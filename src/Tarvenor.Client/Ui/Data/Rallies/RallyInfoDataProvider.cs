/*
 * Looks up rallies in RallyModel on each call and measures their stored times against the server
 * clock, so the same question can get another answer a moment later. Questions about one rally id
 * pass through Get, which gives null for a rally the model does not hold. Each method then turns
 * that null into a neutral value such as -1, 0, Invalid or invalid coordinates, so callers need no
 * check of their own. Questions about a target start from the war info of that target and come
 * back to single rallies through their ids.
 */
using Tarvenor.Core;
using Tarvenor.Frame.StartupData;
using Tarvenor.Model.Rallies;
using Tarvenor.Ui.Data.Marches;
using Tarvenor.Ui.Data.Modifiers;
using Tarvenor.Ui.Data.Players;
using Tarvenor.Ui.Data.Times;
using Tarvenor.Vocabulary.Converters;

namespace Tarvenor.Ui.Data.Rallies;

/// <summary>Reads the rallies of the player's alliance: their targets and times.</summary>
public sealed partial class RallyInfoDataProvider : IRallyInfoDataProvider
{
    [Inject] public RallyModel RallyModel { get; set; }
    [Inject] public StartupDataModel StartupDataModel { get; set; }
    [Inject] public IServerTimeDataProvider ServerTimeDataProvider { get; set; }
    [Inject] public IPlayerDataProvider PlayerDataProvider { get; set; }
    [Inject] public IModifierDataProvider ModifierDataProvider { get; set; }

    /// <summary>
    /// Progress reads CurrentTimeDouble instead, so its result can move between two ticks of this
    /// whole-number clock.
    /// </summary>
    long Now => ServerTimeDataProvider.CurrentTime;

    public int GetRallyCount() => RallyModel.GetRallyCount();
    public int GetUnseenRallyCount() => RallyModel.GetUnseenRallyCount();
    public bool ExistsRally(long rallyId) => Get(rallyId) != null;
    public bool ExistsRally(long targetId, long targetChildId) => RallyModel.Get(targetId, targetChildId) != null;
    public Resp.RallyInfo? GetRallyInfoByAttachedMarchId(long marchId) => RallyModel.GetRallyThatContainsMarchId(marchId);
    public long GetRallyThatContainsMarchId(long marchId) => RallyModel.GetRallyThatContainsMarchId(marchId)?.id ?? -1;
    public long GetRallyMarchId(long rallyId) => Get(rallyId)?.marchId ?? -1;

    /// <summary>
    /// The cases are tried in order and their limits are inclusive, so waiting wins where the two
    /// spans touch. With start 100, expiry 200, march start 200 and arrival 260, time 200 is
    /// WaitingToBeLaunched, 201 is OnWayToTarget and 261 is Invalid. An unknown rally matches
    /// neither pattern and is Invalid too.
    /// </summary>
    public UiRallyState GetRallyState(long rallyId) => Get(rallyId) switch
    {
        { } rally when Now >= rally.startedAt && Now <= rally.expiresAt => UiRallyState.WaitingToBeLaunched,
        { } rally when Now >= rally.marchStartedAt && Now <= rally.marchArrivalAt => UiRallyState.OnWayToTarget,
        _ => UiRallyState.Invalid,
    };

    /// <summary>
    /// An unknown rally counts as expiring at 0, which lies behind the clock, so the clamp turns
    /// the negative difference into 0.
    /// </summary>
    public long GetRemainingExpiryDuration(long rallyId) => Math.Max(0, (Get(rallyId)?.expiresAt ?? 0) - Now);
    /// <summary>
    /// With start 100, expiry 200 and clock 150 this is 1 - 50/100 = 0.5. At clock 50 it is 1 -
    /// 150/100 = -0.5, so callers must expect values below 0.
    /// </summary>
    public float GetExpiryDurationProgress(long rallyId) => Get(rallyId) is { } rally ? Progress(rally.startedAt, rally.expiresAt) : 0;
    public long GetRemainingMarchDuration(long rallyId) => Math.Max(0, (Get(rallyId)?.marchArrivalAt ?? 0) - Now);
    /// <summary>
    /// March times that are both 0 give 1, not 0, because the end is already past; the divisor of
    /// at least 1 prevents a division by zero.
    /// </summary>
    public float GetMarchDurationProgress(long rallyId) => Get(rallyId) is { } rally ? Progress(rally.marchStartedAt, rally.marchArrivalAt) : 0;

    /// <summary>
    /// The detail may be absent although the rally is known; MarchTarget.Of then gets null as its
    /// second argument.
    /// </summary>
    public MarchTarget GetTarget(long rallyId) => Get(rallyId) is { } rally ? MarchTarget.Of(rally, RallyModel.GetRallyDetail(rallyId)?.target)
        : new(WmEntityType.None, -1, IntVector2.s_invalid);
    public WmEntityType GetRallyTargetType(long rallyId) => UiEnumHelper.Convert(Get(rallyId)?.targetType ?? Shr.TargetType.TargetType_INVALID);
    public long GetRallyTargetId(long rallyId) => Get(rallyId)?.targetId ?? -1;
    public long GetRallyTargetChildId(long rallyId) => Get(rallyId)?.targetChildId ?? -1;
    public IntVector2 GetTargetCoordinates(long rallyId) => PlaceOf(Get(rallyId)?.targetCoordinates);
    public bool TryGetWarInfoByTarget(long targetId, out AllianceWarInfo? warInfo) => RallyModel.TryGetRallyWarInfo(targetId, out warInfo);
    public List<long> GetFriendlyRalliesByTarget(long targetId) => GetRalliesByTargetFilteredByAlliance(targetId, friendly: true);
    public List<long> GetEnemyRalliesByTarget(long targetId) => GetRalliesByTargetFilteredByAlliance(targetId, friendly: false);

    /// <summary>
    /// Ids whose rally the model does not hold drop out of both the friendly and the enemy list, so
    /// the two together can be shorter than RalliesIds. An initiator without an alliance is checked
    /// as alliance -1.
    /// </summary>
    List<long> GetRalliesByTargetFilteredByAlliance(long targetId, bool friendly) => !TryGetWarInfoByTarget(targetId, out var war) ? []
        : war!.RalliesIds.FindAll(id => Get(id) is { } rally && PlayerDataProvider.IsAllied(rally.initiator?.playerInfo?.alliance?.id ?? -1) == friendly);

    Resp.RallyInfo? Get(long rallyId) => RallyModel.Get(rallyId);

    /// <summary>Below 0 before the start, 1 from the end on.</summary>
    float Progress(long start, long end) => 1 - (float)Math.Max(0, end - ServerTimeDataProvider.CurrentTimeDouble) / Math.Max(1, end - start);

    static IntVector2 PlaceOf(Shr.Coordinates? place) => place != null ? new(place.x, place.y) : IntVector2.s_invalid;
}
