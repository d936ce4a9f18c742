using Tarvenor.Net;

namespace Tarvenor.Model.AllianceItems;

/// The server sent the whole stock of the alliance's shop.
public sealed class AllianceItemsServiceListResponseSignal : Signal<Resp.AllianceInventoryItemList, ServerActionType>;
