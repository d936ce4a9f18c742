using Tarvenor.Core;
using Tarvenor.Frame.Orders;

namespace Tarvenor.Model.Bookmarks;

/// The player's orders about bookmarks.
public sealed class BookmarkOrders
{
    [Inject] public OrderSender Sender { get; set; }
    [Inject] public IBookmarksService Service { get; set; }
    [Inject] public BookmarksModel Model { get; set; }

    public static OrderKey SaveKey => new("save bookmark");

    /// Requests the list unless it has arrived already.
    public void Load()
    {
        if (!Model.Initialized) Sender.Send(new("list bookmarks"), Service, Service.List);
    }

    public bool Create(string name, IntVector2 tile) => Sender.Send(SaveKey, Service, () => Service.Create(name, tile.x, tile.y));
    public bool Edit(long id, string name, IntVector2 tile) => Sender.Send(SaveKey, Service, () => Service.Edit(id, name, tile.x, tile.y));
    public bool Delete(long id) => Sender.Send(new("delete bookmark", id), Service, () => Service.Delete(id));
}
