using Tarvenor.Core;
using Tarvenor.Frame;
using Tarvenor.Model.Notifications;
using Tarvenor.Vocabulary.Converters;

namespace Tarvenor.Model.Buildings;

/// <summary>The buildings of the player's city as the server last described them, by id, by slot and by type.</summary>
public sealed class BuildingsModel : TvModel
{
    readonly ProtobufDictionary<long, Resp.Building> m_byId;
    readonly Dictionary<int, Resp.Building> m_bySlot = [];
    readonly Dictionary<Shr.BuildingType, List<Resp.Building>> m_byType = [];
    readonly List<Resp.Building> m_changed = [];
    readonly HashSet<long> m_removedIds = [];

    public BuildingsModel() => m_byId = new(this);

    [Inject] public BuildingsModelChangedSignal ChangedSignal { get; set; }
    [Inject] public BuildingLevelChangedSignal BuildingLevelChangedSignal { get; set; }
    [Inject] public BuildingStateChangedSignal StateChangedSignal { get; set; }
    [Inject] public NotificationBuildingProductionSignal ProductionNotificationSignal { get; set; }

    /// <summary>If two buildings have the same slot, the later one in the list counts.</summary>
    public void Initialize(List<Resp.Building> buildings)
    {
        Clear();
        Records.ApplyBackwards(this, buildings, building =>
        {
            if (m_byId.ContainsKey(building.buildingId) || m_bySlot.ContainsKey(building.slotId)) Records.ReportDouble(this, $"slot {building.slotId}");
            else Store(building);
        });
        ChangedSignal.Dispatch(buildings, BuildingsModelChangeType.Initialized);
        UpdateProductionNotification();
    }

    public void Update(Resp.Building building)
    {
        if (IsOvertaken(building)) return;
        var oldState = Shr.CityBuildingState.CityBuildingState_UNDEFINED;
        bool isNew = !m_byId.TryGetValue(building.buildingId, out var old), hasOtherLevel = true;
        if (old != null)
        {
            oldState = old.cityBuildingState;
            hasOtherLevel = old.level != building.level;
            Forget(old);
            if (old.slotId != building.slotId) RaiseChanged(old, BuildingsModelChangeType.Removed);
        }
        Store(building);
        RaiseChanged(building, isNew ? BuildingsModelChangeType.Added : BuildingsModelChangeType.Updated);
        if (oldState != building.cityBuildingState) RaiseState(building.slotId, building, new(oldState, building.cityBuildingState), hasOtherLevel);
        if (hasOtherLevel) BuildingLevelChangedSignal.Dispatch(building.slotId);
        UpdateProductionNotification();
    }

    public bool Remove(long buildingId)
    {
        m_removedIds.Add(buildingId);
        var building = m_byId.Take(buildingId);
        if (building != null)
        {
            Forget(building);
            RaiseChanged(building, BuildingsModelChangeType.Removed);
            RaiseState(0, building, new(building.cityBuildingState, Shr.CityBuildingState.CityBuildingState_UNDEFINED), building.level > 0);
            BuildingLevelChangedSignal.Dispatch(building.slotId);
            RecycleResponseObject(building);
        }
        UpdateProductionNotification();
        return building != null;
    }

    public void Clear()
    {
        m_removedIds.Clear();
        m_byId.Clear();
        m_bySlot.Clear();
        m_byType.Clear();
    }

    public Resp.Building? GetById(long buildingId) => m_byId.GetValueOrNull(buildingId);
    public Resp.Building? GetBySlotId(int slotId) => m_bySlot.GetValueOrDefault(slotId);

    /// <summary>The model's own list, which callers must not change.</summary>
    public List<Resp.Building> GetByType(Shr.BuildingType type) =>
        m_byType.TryGetValue(type, out var buildings) ? buildings : m_byType[type] = FindByType(type);

    public Resp.Building? GetFirstByType(Shr.BuildingType type) => GetByType(type) is [var first, ..] ? first : null;
    public int GetCount(Shr.BuildingType type) => GetByType(type).Count;
    public int GetHighestLevel(Shr.BuildingType type) => GetByType(type).Select(building => building.level).DefaultIfEmpty().Max();
    public int GetPalaceLevel() => GetFirstByType(Shr.BuildingType.BuildingType_PALACE)?.level ?? 0;
    public int GetForgeLevel() => GetFirstByType(Shr.BuildingType.BuildingType_FORGE)?.level ?? 0;

    public int GetNonIdleCount() => m_byId.Values.Count(IsAtWork);
    public List<int> GetNonIdleSlots(List<int>? reused = null)
    {
        var slots = reused ?? [];
        slots.Clear();
        foreach (var building in m_byId.Values)
            if (IsAtWork(building)) slots.Add(building.slotId);
        return slots;
    }

    public List<int> GetIdleSlots() => [.. m_byId.Values.Where(IsIdle).Select(building => building.slotId)];

    /// <summary>The slot of the building with the lowest level, -1 without buildings.</summary>
    public int GetLowestLevel() => m_bySlot.Values.MinBy(building => building.level)?.slotId ?? -1;

    static bool IsIdle(Resp.Building building) => building.cityBuildingState == Shr.CityBuildingState.CityBuildingState_IDLE;
    static bool IsAtWork(Resp.Building building) => !IsIdle(building) && building.levelChange != null;

    /// <summary>The answer "work has begun" may arrive after the push "work has ended". Storing it would show the work as running for ever.</summary>
    bool IsOvertaken(Resp.Building building) =>
        IsAtWork(building) && (m_removedIds.Contains(building.buildingId) || m_byId.GetValueOrNull(building.buildingId)?.level > building.level);

    /// <summary>A method of its own, because the lambda would make `GetByType` allocate memory at every call.</summary>
    List<Resp.Building> FindByType(Shr.BuildingType type) => [.. m_byId.Values.Where(building => building.buildingType == type)];

    void Store(Resp.Building building)
    {
        m_byId[building.buildingId] = building;
        m_bySlot[building.slotId] = building;
        m_byType.Remove(building.buildingType);
    }

    /// <summary>Keeps the message in `m_byId` until the next one replaces it. By now, another building may have its slot.</summary>
    void Forget(Resp.Building building)
    {
        if (m_bySlot.GetValueOrDefault(building.slotId)?.buildingId == building.buildingId) m_bySlot.Remove(building.slotId);
        m_byType.Remove(building.buildingType);
    }

    void RaiseChanged(Resp.Building building, BuildingsModelChangeType change)
    {
        m_changed.Clear();
        m_changed.Add(building);
        ChangedSignal.Dispatch(m_changed, change);
    }

    void RaiseState(int slotId, Resp.Building building, CityStateChange change, bool hasOtherLevel) =>
        StateChangedSignal.Dispatch(slotId, UiEnumHelper.Convert(building.buildingType), change, hasOtherLevel);

    /// <summary>At most one reminder is planned: for the first building under work.
    /// If there is none, sending an idle building withdraws the old reminder.</summary>
    void UpdateProductionNotification()
    {
        var building = m_byId.Values.FirstOrDefault(b => b.levelChange?.doneAt >= 1) ?? m_byId.Values.LastOrDefault();
        if (building != null) ProductionNotificationSignal.Dispatch(building);
    }
}
