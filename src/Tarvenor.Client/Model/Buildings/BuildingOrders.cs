using Tarvenor.Frame.StartupData;
using Tarvenor.Net;

namespace Tarvenor.Model.Buildings;

/// Orders for work on buildings, from the tap until the server has answered. A building takes one at a time, so nobody pays twice for an impatient finger.
public sealed class BuildingOrders
{
    readonly HashSet<int> m_slots = [];

    [Inject] public AnswerWatch AnswerWatch { get; set; }
    [Inject] public IBuildingsService Service { get; set; }
    [Inject] public IStartupDataService StartupDataService { get; set; }

    /// An order left, or its answer came.
    public event Action? Changed;

    public bool IsOnItsWay(int slotId) => m_slots.Contains(slotId);

    /// A premium cost of 0 asks for the usual work. `done` is only told when the server has done what was asked. False while another order for the building is on its way.
    public bool Create(int slotId, UiBuildingType type, int premiumCost, long queueId, Action? done = null) =>
        Send(slotId, "create", () => Service.Create(slotId, type, premiumCost, queueId), done);
    public bool Upgrade(int slotId, UiBuildingType type, int premiumCost, long queueId, Action? done = null) =>
        Send(slotId, "upgrade", () => Service.Upgrade(slotId, type, premiumCost, queueId), done);
    public bool Destruct(int slotId, UiBuildingType type, long queueId) => Send(slotId, "destruct", () => Service.Destruct(slotId, type, 0, queueId));
    public bool Cancel(int slotId, UiBuildingType type) => Send(slotId, "cancel", () => Service.Cancel(slotId, type));
    public bool Move(int slotId, int newSlotId) => Send(slotId, "move", () => Service.Move(slotId, newSlotId));

    bool Send(int slotId, string method, Action send, Action? done = null)
    {
        if (!m_slots.Add(slotId)) return false;
        AnswerWatch.RunWhenFree(Service, () => AnswerWatch.Run<Resp.Building>(Service.ServiceName, method, send, _ =>
        {
            Finish(slotId);
            done?.Invoke();
        }, failure =>
        {
            Finish(slotId);
            // the work may have begun all the same: only the whole state tells
            if (failure.Kind is AnswerFailureKind.Transport or AnswerFailureKind.TimedOut) StartupDataService.Current();
        }));
        Changed?.Invoke();
        return true;
    }

    void Finish(int slotId)
    {
        m_slots.Remove(slotId);
        Changed?.Invoke();
    }
}
