/*
 * Answers building orders in memory. An order looks its building up in the model, changes a copy
 * and dispatches that through ChangedSignal; later orders look the building up again, so they rely
 * on the model having taken the change in. Timed orders go through Begin, which occupies the
 * worker in m_work and schedules EndWork; EndWork frees the worker and publishes the outcome. Paid
 * construction and upgrades skip the worker and go straight to Finish. Cancel frees the worker by
 * clearing m_work, and the timer that is still pending then does nothing.
 */
using Tarvenor.Frame;
using Tarvenor.Frame.ServerTime;
using Tarvenor.Frame.Services;
using Tarvenor.Net;
using Tarvenor.Proto;
using Tarvenor.Vocabulary.Converters;
using static Tarvenor.Proto.Shared.CityBuildingState;

namespace Tarvenor.Model.Buildings;

/// <summary>Offline double of the buildings service. It works on the buildings of the model, has one worker, and charges nothing.</summary>
public sealed class FakeBuildingsService : FakeService, IBuildingsService
{
    /// <summary>
    /// WORK_SECONDS serves both as the delay of the timer and as an offset to the server time, so
    /// the two run out together.
    /// </summary>
    const int WORK_SECONDS = 3, FIRST_ID = 10;
    const string NO_WORKER = "No worker avaiable";

    static readonly Type[] s_associatedResponses = [typeof(Resp.Building)];

    /// <summary>The building that the worker is at, as it was when the work began. Null while the worker is free.</summary>
    Resp.Building? m_work;
    /// <summary>
    /// The next ID to try. Create moves it past IDs that the model already holds, so a new building
    /// does not take over an existing one.
    /// </summary>
    long m_nextId = FIRST_ID;

    [Inject] public BuildingsModel Model { get; set; }
    [Inject] public BuildingsServiceChangedSignal ChangedSignal { get; set; }
    [Inject] public ServerTimeModel ServerTimeModel { get; set; }
    [Inject] public IRoutineRunner RoutineRunner { get; set; }

    public override string ServiceName => "buildings";
    public override IReadOnlyList<Type> AssociatedResponses => s_associatedResponses;

    public Promise<Resp.Building> Create(int slotId, UiBuildingType type, int premiumCost, long queueId)
    {
        // The worker is checked before the price, so even a paid order is refused while other work
        // runs.
        if (m_work != null) return Refuse(NO_WORKER, "create");
        if (At(slotId) != null) return Refuse($"A building already exists at slot ID {slotId}", "create");
        while (Model.GetById(m_nextId) != null) m_nextId++;
        // The level is left unset: Finish raises it when the construction is done, as it does for
        // an upgrade.
        var building = new Resp.Building { buildingId = m_nextId++, slotId = slotId, buildingType = UiEnumHelper.Convert(type) };
        return premiumCost > 0 ? Answer(Finish(building)) : Begin(building, CityBuildingState_CONSTRUCTING, queueId);
    }

    public Promise<Resp.Building> Upgrade(int slotId, UiBuildingType type, int premiumCost, long queueId)
    {
        if (m_work != null) return Refuse(NO_WORKER, "upgrade");
        // At gives a copy, so the model's own record stays untouched until Tell sends the change.
        if (At(slotId) is not { } building) return RefuseEmpty(slotId, "upgrade");
        return premiumCost > 0 ? Answer(Finish(building)) : Begin(building, CityBuildingState_UPGRADING, queueId);
    }

    public Promise<Resp.Building> Destruct(int slotId, UiBuildingType type, int premiumCost, long queueId)
    {
        if (m_work != null) return Refuse(NO_WORKER, "destruct");
        if (At(slotId) is not { } building) return RefuseEmpty(slotId, "destruct");
        // The worker is free at this point, so this catches a destruction that stands in the model
        // without being the worker's current job.
        if (building.cityBuildingState == CityBuildingState_DESTRUCTING) return Refuse($"Building at slot ID {slotId} is already destructing", "destruct");
        return Begin(building, CityBuildingState_DESTRUCTING, queueId);
    }

    public Promise<Resp.Building> Cancel(int slotId, UiBuildingType type)
    {
        if (At(slotId) is not { } building) return RefuseEmpty(slotId, "cancel");
        if (building.cityBuildingState == CityBuildingState_IDLE) return Refuse($"Building at slot ID {slotId} is IDLE", "cancel");
        // Compared by ID, because At made a new copy that is never the same object as m_work.
        if (m_work?.buildingId == building.buildingId) m_work = null;
        // Must be read before the next line overwrites the state. A cancelled construction is
        // deleted, while a cancelled upgrade from level 4 goes back to idle at level 4, since only
        // Finish raises the level.
        bool isNew = building.cityBuildingState == CityBuildingState_CONSTRUCTING;
        building.cityBuildingState = isNew ? CityBuildingState_UNDEFINED : CityBuildingState_IDLE;
        building.levelChange = null;
        Tell(building, isNew ? ServerActionType.DELETE : ServerActionType.SAVE);
        return Answer(building);
    }

    /// <summary>Two buildings change places. The answer is the displaced one, or else the moved one.</summary>
    public Promise<Resp.Building> Move(int slotId, int newSlotId)
    {
        if (At(slotId) is not { } building) return RefuseEmpty(slotId, "move");
        var displaced = At(newSlotId);
        // Both buildings are deleted under their old slots before either is saved under a new one.
        // With slots 3 and 7 the messages are: delete 7, delete 3, save the first at 7, save the
        // other at 3. Saving earlier would put two buildings on one slot.
        if (displaced != null) Tell(displaced, ServerActionType.DELETE);
        Tell(building, ServerActionType.DELETE);
        building.slotId = newSlotId;
        Tell(building, ServerActionType.SAVE);
        if (displaced == null) return Answer(building);
        displaced.slotId = slotId;
        Tell(displaced, ServerActionType.SAVE);
        return Answer(displaced);
    }

    /// <summary>There is no alliance offline: the promise stays pending.</summary>
    public Promise RequestHelp(int slotId) => new();

    /// <summary>
    /// Expects a copy that belongs to the caller, because it is changed and then kept as m_work.
    /// The target level is 0 for a destruction and one more than now otherwise, so 4 leads to 5.
    /// </summary>
    Promise<Resp.Building> Begin(Resp.Building building, Shr.CityBuildingState state, long queueId)
    {
        long now = ServerTimeModel.CurrentTime;
        building.cityBuildingState = state;
        building.taskQueueId = queueId;
        building.levelChange = new() { value = state == CityBuildingState_DESTRUCTING ? 0 : building.level + 1, startedAt = now, doneAt = now + WORK_SECONDS };
        m_work = building;
        RoutineRunner.DelayedCall(WORK_SECONDS, () => EndWork(building));
        Tell(building, ServerActionType.SAVE);
        return Answer(building);
    }

    /// <summary>
    /// Compares objects and not IDs: if an upgrade is cancelled and ordered again within the three
    /// seconds, both runs have the same building ID, and the first timer must not end the second
    /// run.
    /// </summary>
    void EndWork(Resp.Building begun)
    {
        if (!ReferenceEquals(m_work, begun)) return;        // cancelled
        m_work = null;
        // Read anew from the model, because the building may have moved to another slot since the
        // work began. If it is gone, the worker is free again and nothing is sent.
        if (Model.GetById(begun.buildingId) is not { } building) return;
        if (building.cityBuildingState == CityBuildingState_DESTRUCTING) Tell(building, ServerActionType.DELETE);
        else Finish(Copy(building));
    }

    /// <summary>
    /// Changes the record it is given, so callers pass a copy and never the model's own.
    /// </summary>
    Resp.Building Finish(Resp.Building building)
    {
        building.level++;
        building.cityBuildingState = CityBuildingState_IDLE;
        building.levelChange = null;
        Tell(building, ServerActionType.SAVE);
        return building;
    }

    /// <summary>Messages are copied both ways, because the model keeps and reuses those that it gets.</summary>
    void Tell(Resp.Building building, ServerActionType action) => ChangedSignal.Dispatch(Copy(building), action);
    Resp.Building? At(int slotId) => Model.GetBySlotId(slotId) is { } building ? Copy(building) : null;
    /// <summary>
    /// A round trip through the wire format gives a deep copy, so nested records such as
    /// levelChange are not shared either.
    /// </summary>
    static Resp.Building Copy(Resp.Building building) => WireMessage.Read<Resp.Building>(building.ToBytes());

    Promise<Resp.Building> RefuseEmpty(int slotId, string method) => Refuse($"No building exists at slot ID {slotId}", method);

    /// <summary>
    /// The returned promise is new and nothing here settles it; the caller learns of the refusal
    /// only through ShowException.
    /// </summary>
    Promise<Resp.Building> Refuse(string message, string method)
    {
        ShowException(message, method);
        return new();
    }
}
