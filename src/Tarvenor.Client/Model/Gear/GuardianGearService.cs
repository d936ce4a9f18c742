/*
 * Sends each order as a named request of one service and returns a promise for its answer.
 * Whatever comes back enters through HandleResponse, which picks a signal by the type of the
 * message. The command bound to that signal updates the model or the screen, and the promise is
 * resolved after the dispatch. The service itself keeps no gear.
 */
using Tarvenor.Frame.Services;
using Tarvenor.Model.CityResources;
using Tarvenor.Net;
using Tarvenor.Vocabulary.Converters;

namespace Tarvenor.Model.Gear;

/// <summary>Sends the player's orders for forge and gear, and passes on what the server answers or pushes.</summary>
public sealed class GuardianGearService : TvService, IGuardianGearService
{
    public const string SERVICE_NAME = "guardians/gear";
    const string METHOD_NAME_CRAFT = "craft";
    const string METHOD_NAME_CLAIM = "claim";
    const string METHOD_NAME_CANCEL = "cancel";
    const string METHOD_NAME_LIST_UNEQUIPPED = "list_unequipped";
    const string METHOD_NAME_EQUIP = "equip";
    const string METHOD_NAME_EQUIP_AND_BIND = "bind_equip";
    const string METHOD_NAME_UNEQUIP = "unequip";
    const string METHOD_NAME_SALVAGE = "salvage_by_ids";

    /// <summary>
    /// These are the message types that HandleResponse passes on. A new type needs an entry here, a
    /// signal and a PassOn call.
    /// </summary>
    static readonly Type[] s_associatedResponses =
        [typeof(Resp.GuardianGearList), typeof(Resp.CraftingProgressItemList), typeof(Resp.GuardianGear), typeof(Resp.ClaimedGuardianGear)];

    /// <summary>
    /// The methods that equip, unequip or salvage a piece are not in this list.
    /// </summary>
    public GuardianGearService() => AllowedConcurrentMethods = [METHOD_NAME_CANCEL, METHOD_NAME_CLAIM, METHOD_NAME_CRAFT, METHOD_NAME_LIST_UNEQUIPPED];

    [Inject] public GuardianGearCraftingProgressListReceivedSignal CraftingProgressListReceivedSignal { get; set; }
    [Inject] public GuardianGearClaimedMessageReceivedSignal ClaimedMessageReceivedSignal { get; set; }
    [Inject] public GuardianGearListReceivedSignal ListReceivedSignal { get; set; }
    [Inject] public GuardianGearChangedMessageReceivedSignal ChangedMessageReceivedSignal { get; set; }

    public override string ServiceName => SERVICE_NAME;
    public override IReadOnlyList<Type> AssociatedResponses => s_associatedResponses;

    /// <summary>
    /// Sends the costs that the caller expects along with the plan's id, converting each resource
    /// back to the server's form.
    /// </summary>
    public Promise<Resp.CraftingProgressItemList> CraftGear(string gearId, IReadOnlyList<ResourceCost> expectedCosts) =>
        SendRequest<Resp.CraftingProgressItemList>(METHOD_NAME_CRAFT, new Req.ItemToCraft
        {
            itemId = gearId,
            craftingCosts = [.. expectedCosts.Select(cost => new Shr.Cost { resourceName = UiEnumHelper.Convert(cost.Resource), amount = (int)cost.Amount })],
        });

    public Promise<Resp.ClaimedGuardianGear> ClaimGear(long uniqueId) =>
        SendRequest<Resp.ClaimedGuardianGear>(METHOD_NAME_CLAIM, new Req.ClaimByLongId { id = uniqueId });

    /// <summary>
    /// The itemId is the number of the crafting task here, whereas CraftGear puts the plan's id
    /// into a field of that name.
    /// </summary>
    public Promise<Resp.CraftingProgressItemList> CancelCrafting(long uniqueId) =>
        SendRequest<Resp.CraftingProgressItemList>(METHOD_NAME_CANCEL, new Req.CancelCrafting { itemId = uniqueId });

    public Promise<Resp.GuardianGearList> GetUnequippedGuardianGear() => Ask<Resp.GuardianGearList>(METHOD_NAME_LIST_UNEQUIPPED);

    /// <summary>
    /// A GuardianId of 0 marks an unbound piece, which goes out as "bind_equip"; a piece bound to
    /// guardian 7 goes out as "equip".
    /// </summary>
    public Promise<Resp.GuardianGear> EquipGear(long uniqueGuardianId, GuardianGear gear) => SendRequest<Resp.GuardianGear>(
        gear.GuardianId == 0 ? METHOD_NAME_EQUIP_AND_BIND : METHOD_NAME_EQUIP, new Req.EquipGear { guardianId = uniqueGuardianId, gearId = gear.UniqueId });

    public Promise<Resp.GuardianGear> UnequipGear(long uniqueGuardianId, long uniqueGearId) =>
        SendRequest<Resp.GuardianGear>(METHOD_NAME_UNEQUIP, new Req.EquipGear { guardianId = uniqueGuardianId, gearId = uniqueGearId });

    /// <summary>
    /// The server's method takes a list of ids, so the single id is wrapped in one.
    /// </summary>
    public Promise<Resp.GuardianGear> SalvageGear(long uniqueGearId) =>
        SendRequest<Resp.GuardianGear>(METHOD_NAME_SALVAGE, new Req.ItemIds { Ids = [uniqueGearId] });

    protected override void HandleResponse(object? response, ServerActionType action, Headers? headers, string url)
    {
        PassOn(CraftingProgressListReceivedSignal);
        PassOn(ClaimedMessageReceivedSignal);
        PassOn(ListReceivedSignal);
        PassOn(ChangedMessageReceivedSignal);

        // T follows from the signal, so each call tests for the one message type that its signal
        // carries. Null or an unlisted type matches none and is ignored.
        void PassOn<T>(Signal<T, ServerActionType> signal)
        {
            if (response is not T message) return;
            // Dispatching comes before resolving, so that the signal's command is given the
            // message before the promise's caller is told.
            signal.Dispatch(message, action);
            ResolvePromise(message);
        }
    }
}
