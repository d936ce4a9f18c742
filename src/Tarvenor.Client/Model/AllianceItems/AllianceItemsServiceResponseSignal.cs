using Tarvenor.Net;

namespace Tarvenor.Model.AllianceItems;

/// The server sent one item of the alliance's stock.
public sealed class AllianceItemsServiceResponseSignal : Signal<Resp.AllianceInventoryItem, ServerActionType>;
