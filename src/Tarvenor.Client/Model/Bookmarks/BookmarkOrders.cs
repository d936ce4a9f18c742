/*
 * Sends bookmark orders through the `OrderSender`, which tracks each one by its key and refuses an
 * order while another with the same key is pending. `Load` also checks the model, so a list that
 * has arrived is not requested again until the model is invalidated.
 */
using Tarvenor.Core;
using Tarvenor.Frame.Orders;

namespace Tarvenor.Model.Bookmarks;

/// <summary>The player's orders about bookmarks.</summary>
public sealed class BookmarkOrders
{
    static readonly OrderKey s_loadKey = new("list bookmarks");

    [Inject] public OrderSender Sender { get; set; }
    [Inject] public IBookmarksService Service { get; set; }
    [Inject] public BookmarksModel Model { get; set; }

    /// <summary>
    /// Shared by `Create` and `Edit`: while one save is pending, any other returns false, even for
    /// another bookmark.
    /// </summary>
    public static OrderKey SaveKey => new("save bookmark");

    public bool IsLoading => Sender.IsPending(s_loadKey);

    /// <summary>Requests the list unless it has arrived already.</summary>
    public void Load(Action? failed = null)
    {
        if (!Model.Initialized) Sender.Send(s_loadKey, Service, Service.List, failed: _ => failed?.Invoke());
    }

    public bool Create(string name, IntVector2 tile) => Sender.Send(SaveKey, Service, () => Service.Create(name, tile.x, tile.y));
    public bool Edit(long id, string name, IntVector2 tile) => Sender.Send(SaveKey, Service, () => Service.Edit(id, name, tile.x, tile.y));
    /// <summary>
    /// With the id in the key, bookmarks 3 and 7 can be deleted side by side, while a second order
    /// to delete 3 has to wait.
    /// </summary>
    public bool Delete(long id) => Sender.Send(new("delete bookmark", id), Service, () => Service.Delete(id));
}
