using Tarvenor.Core;
using Tarvenor.Frame.Orders;
using Tarvenor.Model.Items;
using Tarvenor.Net;

namespace Tarvenor.Model.Teleports;

/// <summary>The player's orders to move the city. Only one is pending at a time.</summary>
public sealed class TeleportOrders
{
    [Inject] public OrderSender Sender { get; set; }
    [Inject] public ITeleportService Service { get; set; }
    [Inject] public IItemsService ItemsService { get; set; }
    [Inject] public ItemsModel ItemsModel { get; set; }

    public static OrderKey Key => new("teleport");

    public bool ToRandomTile(Action done, Action<AnswerFailure> failed) => Sender.Send(Key, Service, () => Service.RandomTeleport(), done, failed);

    /// <summary>Uses one teleport item, and buys it first if the player owns none.</summary>
    public bool ToTile(string itemType, IntVector2 tile, Action done, Action<AnswerFailure> failed) => Sender.Send(Key, ItemsService, () =>
    {
        if (ItemsModel.GetItem(itemType) is { amount: > 0 } owned) ItemsService.Use(owned.id, tile);
        else ItemsService.Consume(itemType, tile, useDiscount: false);
    }, done, failed);
}
