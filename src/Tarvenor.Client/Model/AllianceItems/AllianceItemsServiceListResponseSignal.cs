using Tarvenor.Net;

namespace Tarvenor.Model.AllianceItems;

/// <summary>The server sent the whole stock of the alliance's shop.</summary>
public sealed class AllianceItemsServiceListResponseSignal : Signal<Resp.AllianceInventoryItemList, ServerActionType>;
