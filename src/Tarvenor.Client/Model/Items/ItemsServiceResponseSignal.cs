using Tarvenor.Net;

namespace Tarvenor.Model.Items;

/// <summary>The server sent an item.</summary>
public sealed class ItemsServiceResponseSignal : Signal<Resp.InventoryItem, ServerActionType>;
