using Tarvenor.Net;

namespace Tarvenor.Model.Items;

/// The server sent an item.
public sealed class ItemsServiceResponseSignal : Signal<Resp.InventoryItem, ServerActionType>;
