/*
 * Merges the marches of a viewport answer by march id and sorts them into groups such as spying,
 * trading and fighting. Refresh passes the records to the inherited merge, except rally supporters
 * that have no arrival time, and Initialize adds what the client knows about alliances and
 * incoming attacks. The group tests read the type of the march, and the one for pending rallies
 * its arrival time as well.
 */
using Tarvenor.Model;
using Tarvenor.Ui.Data.Marches;
using Tarvenor.Ui.Data.Players;

namespace Tarvenor.WorldMap.Data;

/// <summary>The marches whose routes cross the area around the camera.</summary>
public sealed class WmMarchDataModel : WmServerEntityOfInterestModel<MapDataMarch, Resp.March, long>, IEntityProvider
{
    readonly List<MapDataMarch> m_cachedMarchList = [];

    [Inject] public WmMarchAddedSignal MarchAddedSignal { get; set; }
    [Inject] public WmMarchUpdatedSignal MarchUpdatedSignal { get; set; }
    [Inject] public WmMarchRemovedSignal MarchRemovedSignal { get; set; }
    [Inject] public IPlayerDataProvider PlayerDataProvider { get; set; }
    [Inject] public IIncomingReportsDataProvider IncomingReportsDataProvider { get; set; }

    /// <summary>The same list is refilled by every call.</summary>
    public List<MapDataMarch> CurrentMarches
    {
        get
        {
            // GetAll appends, so without this a second read would list each march twice. The list
            // is a copy of the lookup's entries, so marches can be removed from the model while a
            // caller loops over it.
            m_cachedMarchList.Clear();
            GetAll(m_cachedMarchList);
            return m_cachedMarchList;
        }
    }

    /// <summary>
    /// The decision is made on the UI type, so a change in ConvertMarchType also changes which
    /// marches count as returning.
    /// </summary>
    public static bool IsReturningMarch(WmMarchType type) => MapDataMarch.ConvertMarchType(type) is UiMarchType.Returning or UiMarchType.ReturningEspionage;

    public bool HasMarchData(long marchId) => m_lookup.ContainsKey(marchId);
    public MapDataMarch? GetMarch(long marchId) => GetData(marchId);
    /// <summary>
    /// Marches are keyed by id and not by tile, so the tile lookups that IEntityProvider asks for
    /// find nothing.
    /// </summary>
    public bool HasPointOfInterest(int x, int y) => false;
    public AbstractWmPointOfInterest? GetEntity(int x, int y) => null;

    public bool IsSpyMarch(MapDataMarch march) => IsApproachingSpyMarch(march) || IsReturningSpyMarch(march);
    public bool IsApproachingSpyMarch(MapDataMarch march) => march.Type == WmMarchType.Espionage;
    public bool IsReturningSpyMarch(MapDataMarch march) => march.Type == WmMarchType.ReturningEspionage;
    public bool IsTradingMarch(MapDataMarch march) => IsApproachingTradeMarch(march) || IsReturningTradeMarch(march);
    public bool IsApproachingTradeMarch(MapDataMarch march) => march.Type == WmMarchType.Trade;
    public bool IsReturningTradeMarch(MapDataMarch march) => march.Type == WmMarchType.ReturningTrade;
    public bool IsApproachingFarmingMarch(MapDataMarch march) => march.Type == WmMarchType.Farm;
    public bool IsReturningFarmingMarch(MapDataMarch march) => march.Type == WmMarchType.ReturningFarm;
    /// <summary>
    /// Other outbound types, such as Occupier or RallySupport, do not count as fighters here.
    /// </summary>
    public bool IsApproachingFighterMarch(MapDataMarch march) => march.Type is WmMarchType.MonsterAttack or WmMarchType.Plunder or WmMarchType.RallyAttack;
    public bool IsRallyAttackMarch(MapDataMarch march) => march.Type == WmMarchType.RallyAttack;
    /// <summary>
    /// A rally attack without an arrival time is kept in the model, unlike a rally supporter in the
    /// same state, which Refresh skips.
    /// </summary>
    public bool IsPendingRallyAttackMarch(MapDataMarch march) => IsRallyAttackMarch(march) && march.ArrivalAt == MapDataMarch.NO_ARRIVAL;

    public bool IsReturningFighterMarch(MapDataMarch march) =>
        march.Type is WmMarchType.ReturningArmy or WmMarchType.ReturningMonsterAttack or WmMarchType.ReturningRally;

    public override void Initialize(MapDataMarch entity, Resp.March message)
    {
        // Comes first because the two lines below read the alliance id and march id that it fills
        // in.
        entity.Initialize(message, MarchAddedSignal, MarchUpdatedSignal, MarchRemovedSignal);
        entity.IsAllied = PlayerDataProvider.IsAllied(entity.AllianceId);
        entity.IsIncomingAttack = IncomingReportsDataProvider.IsIncomingAttack(entity.Id);
    }

    /// <summary>Merges the answer's marches. With `increaseUpdateIndex` all others are reported as removed.</summary>
    public void Refresh(Resp.Viewport viewport, bool increaseUpdateIndex)
    {
        if (increaseUpdateIndex) BeginUpdate();
        Records.Apply(this, viewport.marches, march =>
        {
            // A skipped march is not stamped with the new generation. If the model already holds
            // it, EndUpdate therefore reports it as removed when a generation was started.
            if (!IsWaitingAtRallyPoint(march)) AddElementIfNotExistsUpdateOtherwise(march);
        });
        if (increaseUpdateIndex) EndUpdate();
    }

    /// <summary>
    /// Both conditions must hold: a supporter with an arrival time is on its way and is merged like
    /// other marches.
    /// </summary>
    static bool IsWaitingAtRallyPoint(Resp.March march) => march is { marchType: Shr.MarchType.MarchType_RALLY_SUPPORT, arrivalAt: MapDataMarch.NO_ARRIVAL };
}
