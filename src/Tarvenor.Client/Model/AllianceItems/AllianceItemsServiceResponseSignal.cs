using Tarvenor.Net;

namespace Tarvenor.Model.AllianceItems;

/// <summary>The server sent one item of the alliance's stock.</summary>
public sealed class AllianceItemsServiceResponseSignal : Signal<Resp.AllianceInventoryItem, ServerActionType>;
