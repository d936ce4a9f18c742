using Tarvenor.Frame.Orders;
using Tarvenor.Net;

namespace Tarvenor.Model.Items;

/// <summary>The player's orders to buy and use items. Each item type takes one order at a time:
/// a method returns false while the type's last order is pending.</summary>
public sealed class ItemOrders
{
    [Inject] public OrderSender Sender { get; set; }
    [Inject] public IItemsService Service { get; set; }
    [Inject] public ItemsModel Model { get; set; }

    public static OrderKey KeyOf(string itemType) => new("item", itemType);

    /// <summary>Free finishes all use the same item type, so they are told apart by their work. Only buildings have several works of one kind.</summary>
    public static OrderKey KeyOfFreeFinish(UiInventoryContext work, int buildingSlot) =>
        new("free finish", work == UiInventoryContext.SpeedUpBuilding ? buildingSlot : 0, Enum.GetName(work)!);

    public bool Buy(string itemType, Action? done = null) => Sender.Send(KeyOf(itemType), Service, () => Service.Buy(itemType, useDiscount: false), done);

    /// <summary>At the reduced price of the bazaar.</summary>
    public bool BuyOnSale(string itemType, Action? done = null) => Sender.Send(KeyOf(itemType), Service, () => Service.Buy(itemType, useDiscount: true), done);

    /// <param name="ownedId">The id of the player's inventory entry.</param>
    public bool Use(long ownedId, string? targetId, Req.ItemTargetType targetType, int amount, Action? done = null, Action<AnswerFailure>? failed = null) =>
        Sender.Send(KeyOf(TypeOf(ownedId)), Service, () => Service.Use(ownedId, targetId, targetType, amount), done, failed);

    /// <summary>Buys and uses in one step.</summary>
    public bool Consume(string itemType, string? targetId, Req.ItemTargetType targetType, int amount,
        Action? done = null, Action<AnswerFailure>? failed = null) =>
        Sender.Send(KeyOf(itemType), Service, () => Service.Consume(itemType, targetId, targetType, amount, useDiscount: false), done, failed);

    /// <param name="key">From `KeyOfFreeFinish`.</param>
    public bool FinishForFree(OrderKey key, string freeItemType, string targetId, Req.ItemTargetType targetType, int amount, Action? done = null) =>
        Sender.Send(key, Service, () => Service.Consume(freeItemType, targetId, targetType, amount, useDiscount: false), done);

    string TypeOf(long ownedId) => Model.GetAvailableItemTypes().FirstOrDefault(type => Model.GetItem(type)?.id == ownedId) ?? "";
}
