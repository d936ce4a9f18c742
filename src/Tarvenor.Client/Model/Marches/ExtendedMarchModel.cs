using Tarvenor.Core;
using Tarvenor.Frame;
using Tarvenor.WorldMap.Data;

namespace Tarvenor.Model.Marches;

/// <summary>The marches whose details the server has sent: the player's own, and those of others that he asked about.</summary>
public sealed class ExtendedMarchModel : TvModel
{
    readonly ProtobufDictionary<long, Resp.ExtendedMarch> m_marches;
    readonly MarchIndex<long> m_byPlayer = new(dropsEmptyLists: false);
    readonly MarchIndex<uint> m_byCoordinate = new(dropsEmptyLists: false);
    readonly MarchIndex<long> m_byTarget = new(dropsEmptyLists: true);
    readonly Dictionary<long, MapDataFarmingGround> m_farmingGroundInfos = new(8);
    readonly ObjectPool<MapDataFarmingGround> m_farmingGroundPool = new(ObjectPoolType.AutoExpand);
    readonly HashSet<long> m_endedIds = [];

    public ExtendedMarchModel() => m_marches = new(this, 16);

    [Inject] public ExtendedMarchModelChangedSignal ModelChangedSignal { get; set; }
    [Inject] public ExtendedMarchRemovedSignal MarchRemovedSignal { get; set; }
    [Inject] public ExtendedMarchChangedSignal MarchChangedSignal { get; set; }
    [Inject] public WmFarmingGroundAddedSignal FarmingGroundAddedSignal { get; set; }
    [Inject] public WmFarmingGroundUpdatedSignal FarmingGroundUpdatedSignal { get; set; }
    [Inject] public WmFarmingGroundRemovedSignal FarmingGroundRemovedSignal { get; set; }

    public Resp.ExtendedMarch? Get(long marchId) => m_marches.GetValueOrNull(marchId);

    /// <summary>The model's own list, empty if the player's marches are all gone; null for a player without any since the login.</summary>
    public List<Resp.ExtendedMarch>? GetByPlayer(long playerId) => m_byPlayer.Get(playerId);
    /// <summary>Those with that target; null if there has never been one.</summary>
    public IReadOnlyList<Resp.ExtendedMarch>? GetByCoordinate(int x, int y) => m_byCoordinate.Get(WmUtils.GetLookupKey(x, y));
    /// <summary>Those that head for a city, a farming ground or a building; null for none.</summary>
    public List<Resp.ExtendedMarch>? GetByTarget(long targetId) => m_byTarget.Get(targetId);
    public MapDataFarmingGround? GetFarmingGroundInfoIfLoaded(long marchId) => m_farmingGroundInfos.GetValueOrDefault(marchId);

    /// <summary>Replaces all marches.</summary>
    public void Initialize(List<Resp.ExtendedMarch> marches)
    {
        m_endedIds.Clear();
        m_marches.Clear();
        m_byPlayer.Clear();
        m_byCoordinate.Clear();
        m_byTarget.Clear();
        Records.ApplyBackwards(this, marches, march =>
        {
            if (m_marches.ContainsKey(march.march!.id)) Records.ReportDouble(this, march.march.id);
            Store(march);
        });
        ModelChangedSignal.Dispatch();
    }

    public void Update(List<Resp.ExtendedMarch> marches)
    {
        Records.Apply(this, marches, UpdateMarch);
        ModelChangedSignal.Dispatch();
    }

    public void Update(Resp.ExtendedMarch march) => Update([march]);

    /// <summary>Removes a march for good, because the server says that it has ended.</summary>
    public void End(long marchId)
    {
        m_endedIds.Add(marchId);
        Remove(marchId);
    }

    /// <summary>Returns false, and changes nothing, if the march is not stored.</summary>
    public bool Remove(long marchId)
    {
        if (Get(marchId) is not { } march) return false;
        MarchRemovedSignal.Dispatch(march);
        RemoveFromIndexes(march);
        if (m_farmingGroundInfos.Remove(marchId, out var info)) m_farmingGroundPool.AddObject(info);
        m_marches.Remove(marchId);
        ModelChangedSignal.Dispatch();
        return true;
    }

    /// <summary>Forgets who heads for the target, but not the marches: a new list of them follows.</summary>
    public void RemoveTargetMarchesById(long targetId) => m_byTarget.Forget(targetId);

    /// <summary>Keeps the ground's details for every march that heads for it, with that march as the occupier.</summary>
    public void AddFarmingGroundTargetInfo(Resp.MapFarmingGround ground)
    {
        Records.Apply(this, GetByTarget(ground.id) ?? [], record =>
        {
            ground.coordinates = record.march!.target;
            ground.occupierMarchId = record.march.id;
            ground.occupier = record.march.player;
            var info = m_farmingGroundInfos.GetValueOrDefault(record.march.id) ?? m_farmingGroundPool.GetObject()!;
            info.Initialize(ground, new(FarmingGroundAddedSignal, FarmingGroundUpdatedSignal, FarmingGroundRemovedSignal));
            m_farmingGroundInfos[record.march.id] = info;
        });
        RecycleResponseObject(ground);
        ModelChangedSignal.Dispatch();
    }

    static uint CoordinateOf(Resp.ExtendedMarch march) => WmUtils.GetLookupKey(march.march!.target?.x ?? 0, march.march.target?.y ?? 0);

    /// <summary>An answer may arrive after newer pushes. Storing it would keep an army on its way for ever that has come home or gone on.</summary>
    void UpdateMarch(Resp.ExtendedMarch march)
    {
        if (m_endedIds.Contains(march.march!.id)) return;
        if (Get(march.march.id) is { march: { } old } known)
        {
            if (old.startAt > march.march.startAt) march = known;       // stored again, because its target may have been forgotten
            else if (old.marchType != march.march.marchType) MarchChangedSignal.Dispatch(march, march.march.marchType, (int)old.marchType);
        }
        Store(march);
    }

    void Store(Resp.ExtendedMarch march)
    {
        long id = march.march!.id;
        if (Get(id) is { } old) RemoveFromIndexes(old);
        m_marches[id] = march;
        m_byPlayer.Add(march.march.player?.id ?? 0, march);
        m_byCoordinate.Add(CoordinateOf(march), march);
        m_byTarget.Add(march.targetId, march);
    }

    void RemoveFromIndexes(Resp.ExtendedMarch march)
    {
        long id = march.march!.id;
        m_byPlayer.Remove(march.march.player?.id ?? 0, id);
        m_byCoordinate.Remove(CoordinateOf(march), id);
        m_byTarget.Remove(march.targetId, id);
    }
}
