/*
 * Turns building orders into requests and gives the caller a promise of the answered building.
 * Most orders go through `Work`, which fills one shared message; `Move` fills the same message
 * itself, and `RequestHelp` has its own. Buildings come back through `HandleResponse`, which
 * announces them to the model's command and resolves the promise.
 */
using Tarvenor.Frame.Services;
using Tarvenor.Net;
using Tarvenor.Vocabulary.Converters;

namespace Tarvenor.Model.Buildings;

/// <summary>Sends the player's building orders, and passes on the buildings that the server answers or pushes.</summary>
public sealed class BuildingsService : TvService, IBuildingsService
{
    static readonly Type[] s_associatedResponses = [typeof(Resp.Building)];

    /// <summary>
    /// Refilled for each order, not created anew. A field that a method does not set keeps its
    /// value from the order before.
    /// </summary>
    readonly Req.Building m_building = new();
    /// <summary>
    /// The inner building is created here once, so `RequestHelp` can fill it without a null check.
    /// </summary>
    readonly Req.Request m_help = new() { building = new() };

    [Inject] public BuildingsServiceChangedSignal BuildingsServiceChangedSignal { get; set; }

    public override string ServiceName => "buildings";
    public override IReadOnlyList<Type> AssociatedResponses => s_associatedResponses;

    public Promise<Resp.Building> Create(int slotId, UiBuildingType type, int premiumCost, long queueId) => Work("create", slotId, type, premiumCost, queueId);
    public Promise<Resp.Building> Upgrade(int slotId, UiBuildingType type, int premiumCost, long queueId) =>
        Work("upgrade", slotId, type, premiumCost, queueId);
    public Promise<Resp.Building> Destruct(int slotId, UiBuildingType type, int premiumCost, long queueId) =>
        Work("destruct", slotId, type, premiumCost, queueId);
    /// <summary>
    /// The zeros are written into the shared message and so replace the cost and queue of an
    /// earlier order.
    /// </summary>
    public Promise<Resp.Building> Cancel(int slotId, UiBuildingType type) => Work("cancel", slotId, type, 0, 0);

    public Promise<Resp.Building> Move(int slotId, int newSlotId)
    {
        m_building.slotId = slotId;
        m_building.newSlotId = newSlotId;
        return SendRequest<Resp.Building>("move", m_building);
    }

    public Promise RequestHelp(int slotId)
    {
        m_help.building!.slotId = slotId;
        m_help.building.newSlotId = slotId;
        return SendRequest("request_assistance", m_help);
    }

    protected override void HandleResponse(object? response, ServerActionType action, Headers? headers, string url)
    {
        if (response is not Resp.Building building) return;
        // The signal goes out before the promise is resolved, so that the building is on its way
        // into the model before the caller's follow-up runs.
        BuildingsServiceChangedSignal.Dispatch(building, action);
        ResolvePromise(building);
    }

    Promise<Resp.Building> Work(string method, int slotId, UiBuildingType type, int premiumCost, long queueId)
    {
        m_building.slotId = slotId;
        m_building.buildingType = UiEnumHelper.Convert(type);
        m_building.providedAnkhsCost = premiumCost;
        m_building.queueId = queueId;
        return SendRequest<Resp.Building>(method, m_building);
    }
}
