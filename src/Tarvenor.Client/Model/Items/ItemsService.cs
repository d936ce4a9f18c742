/*
 * Turns purchases and uses of items into requests, and turns the server's answers into signals and
 * resolved promises. The public overloads of Use and Consume first build a target from an id or a
 * map position, then meet in one private method each, which fills the request and sends it. The
 * request records and the target are fields that the next call overwrites, so each method must set
 * whatever an earlier call may have left behind. Each order also records whether it was aimed at
 * running work, and HandleError reads that when a refusal comes back.
 */
using Tarvenor.Core;
using Tarvenor.Frame.Services;
using Tarvenor.Model.IngameSales;
using Tarvenor.Model.Teleports;
using Tarvenor.Net;
using Tarvenor.Rules;
using Tarvenor.WorldMap.Data;
using static Tarvenor.Proto.Request.ItemTargetType;

namespace Tarvenor.Model.Items;

/// <summary>Buys and uses items, and passes on the player's items, the contents of chests, and the offers of the bazaar.</summary>
public sealed class ItemsService : TvService, IItemsService
{
    /// <summary>The server's refusal for work that does not run.</summary>
    const int GROUP = 3, NOTHING_RUNS = RefusalCode.UNKNOWN_ID;

    static readonly Type[] s_associatedResponses =
        [typeof(Resp.InventoryItem), typeof(Resp.ChestRewards), typeof(Resp.ItemDiscountList), typeof(Resp.ItemDiscount), typeof(Resp.ItemDiscountListRefresh)];

    /// <summary>
    /// These records are reused for later requests. None of them belongs to a single call, so a
    /// caller must not keep one and expect its values to last.
    /// </summary>
    readonly Req.ItemUse m_itemUse = new();
    readonly Req.ItemBuy m_itemBuy = new();
    readonly Req.ItemConsume m_itemConsume = new();
    readonly Req.ItemTarget m_itemTarget = new();
    readonly Shr.Coordinates m_coordinates = new();
    /// <summary>True if the last request was to speed up work.</summary>
    bool m_hurriesWork;

    /// <summary>
    /// The names must match the method strings passed to SendRequest below. "buy" is not among
    /// them.
    /// </summary>
    public ItemsService() => AllowedConcurrentMethods = ["consume", "use"];

    [Inject] public ItemsServiceResponseSignal ItemResponseSignal { get; set; }
    [Inject] public ItemsServiceChestUnboxSignal ItemsServiceChestUnboxSignal { get; set; }
    [Inject] public MapDataTeleportFailedSignal TeleportFailedSignal { get; set; }
    [Inject] public IngameSalesListResponseReceivedSignal IngameSalesListResponseReceivedSignal { get; set; }
    [Inject] public IngameSalesSingleDiscountResponseReceivedSignal IngameSalesSingleDiscountResponseReceivedSignal { get; set; }
    [Inject] public IngameSalesRefreshResponseReceivedSignal IngameSalesRefreshResponseReceivedSignal { get; set; }

    public override string ServiceName => "items";
    public override IReadOnlyList<Type> AssociatedResponses => s_associatedResponses;

    public Promise<Resp.InventoryItem> Use(long id, string? targetId, Req.ItemTargetType targetType, int amount) =>
        Use(id, Target(targetId, targetType), amount);
    /// <summary>
    /// A use on a map position is for one item; there is no amount to choose.
    /// </summary>
    public Promise<Resp.InventoryItem> Use(long id, IntVector2 targetPos) => Use(id, Target(targetPos), 1);

    public Promise<Resp.InventoryItem> Buy(string typeId, bool useDiscount)
    {
        m_itemBuy.itemId = typeId;
        m_itemBuy.discount = useDiscount;
        // A purchase never speeds up work. Without this reset, a flag left by an earlier Use or
        // Consume would make HandleError treat a refused purchase like a refused speed-up.
        m_hurriesWork = false;
        return SendRequest<Resp.InventoryItem>("buy", m_itemBuy);
    }

    public Promise Consume(string typeId, string? targetId, Req.ItemTargetType targetType, int amount, bool useDiscount) =>
        Consume(typeId, Target(targetId, targetType), amount, useDiscount);
    public Promise Consume(string typeId, IntVector2 targetPos, bool useDiscount) => Consume(typeId, Target(targetPos), 1, useDiscount);

    public Promise<Resp.ItemDiscountList> RequestIngameSales() => Ask<Resp.ItemDiscountList>("discounts");

    /// <summary>
    /// Each known answer is first dispatched as a signal and then resolves the promise, so
    /// listeners are told before the waiting caller. Answers of other types are ignored here. A
    /// type handled here should also stand in s_associatedResponses.
    /// </summary>
    protected override void HandleResponse(object? response, ServerActionType action, Headers? headers, string url)
    {
        switch (response)
        {
            case Resp.InventoryItem item:
                // The action travels with the item, because the same record type serves for
                // storing an item and for removing it.
                ItemResponseSignal.Dispatch(item, action);
                ResolvePromise(item);
                break;
            case Resp.ChestRewards rewards:
                ItemsServiceChestUnboxSignal.Dispatch(rewards, action);
                ResolvePromise(rewards);
                break;
            case Resp.ItemDiscountList offers:
                IngameSalesListResponseReceivedSignal.Dispatch(offers);
                ResolvePromise(offers);
                break;
            case Resp.ItemDiscount offer:
                IngameSalesSingleDiscountResponseReceivedSignal.Dispatch(offer);
                ResolvePromise(offer);
                break;
            case Resp.ItemDiscountListRefresh refresh:
                // The refresh carries no data to its listeners; the signal alone tells them that
                // it came. The promise still receives the record.
                IngameSalesRefreshResponseReceivedSignal.Dispatch();
                ResolvePromise(refresh);
                break;
        }
    }

    /// <summary>Returns false, so that the base class still shows the error.</summary>
    protected override bool HandleError(Resp.GameError error)
    {
        // A teleport failure is announced but does not affect the result. The result is true only
        // if the last order was aimed at work and the error has group 3 with the code
        // NOTHING_RUNS. The same error after Buy gives false, because Buy clears the flag.
        if (TeleportService.IsTeleportFailure(error)) TeleportFailedSignal.Dispatch();
        // The work has ended just before the order came. The player has what he wanted, and the server has taken nothing for it.
        return m_hurriesWork && error is { errorGroup: GROUP, errorCode: NOTHING_RUNS };
    }

    /// <summary>
    /// Lists the target types whose orders count as speeding up work. A null target matches none of
    /// them and gives false, as does a target with map coordinates. A new kind of work must be
    /// added here, or HandleError will not recognise its refusal.
    /// </summary>
    static bool IsWork(Req.ItemTarget? target) => target?.targetType
        is ItemTargetType_TROOP_TRAIN or ItemTargetType_TROOP_HEAL or ItemTargetType_BUILDING_LEVEL_CHANGE or ItemTargetType_WORSHIP_PRODUCTION
        or ItemTargetType_DIVINE_POWER_LEVEL_CHANGE or ItemTargetType_GUARDIAN_GEAR_CRAFTING_PROGRESS;

    /// <summary>
    /// Both public overloads end here. A null target is stored too, so that the target of an
    /// earlier use does not remain in the shared record.
    /// </summary>
    Promise<Resp.InventoryItem> Use(long id, Req.ItemTarget? target, int amount)
    {
        m_itemUse.id = id;
        m_itemUse.target = target;
        m_itemUse.amount = amount;
        // Must be set before sending, because HandleError knows the order only through this flag.
        m_hurriesWork = IsWork(target);
        return SendRequest<Resp.InventoryItem>("use", m_itemUse);
    }

    /// <summary>The server reads the discount of the whole request.</summary>
    Promise Consume(string typeId, Req.ItemTarget? target, int amount, bool useDiscount)
    {
        m_itemBuy.itemId = typeId;
        // The purchase is nested in the consume request and shares its record with Buy. The item
        // type goes into the inner record, while target, amount and discount go into the outer
        // one.
        m_itemConsume.buyRequest = m_itemBuy;
        m_itemConsume.target = target;
        m_itemConsume.amount = amount;
        m_itemConsume.discount = useDiscount;
        m_hurriesWork = IsWork(target);
        return SendRequest("consume", m_itemConsume);
    }

    Req.ItemTarget? Target(string? id, Req.ItemTargetType type)
    {
        // Only an invalid type together with a null or empty id means "no target". An invalid type
        // with the id "7" still gives a target, and so does a valid type with a null id, which is
        // then sent as an empty string.
        if (type == Req.ItemTargetType.ItemTargetType_INVALID && string.IsNullOrEmpty(id)) return null;
        m_itemTarget.id = id ?? "";
        // The record may still hold the coordinates of an earlier map target, which would
        // otherwise be sent along with this id.
        m_itemTarget.coordinates = null;
        m_itemTarget.targetType = type;
        return m_itemTarget;
    }

    Req.ItemTarget Target(IntVector2 position)
    {
        (m_coordinates.x, m_coordinates.y) = (position.x, position.y);
        // Clears the id that an earlier target may have left, so that only the coordinates name
        // the place.
        m_itemTarget.id = "";
        m_itemTarget.coordinates = m_coordinates;
        m_itemTarget.targetType = Req.ItemTargetType.ItemTargetType_MAP_COORDINATES;
        return m_itemTarget;
    }
}
