using Tarvenor.Net;

namespace Tarvenor.Model.AllianceItems;

/// <summary>The server sent a page of the purchases in the alliance's shop.</summary>
public sealed class AllianceShopHistoryServiceResponseSignal : Signal<Resp.AllianceShopHistoryList, ServerActionType>;
