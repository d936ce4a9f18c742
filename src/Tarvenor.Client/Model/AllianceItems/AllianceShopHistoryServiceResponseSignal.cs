using Tarvenor.Net;

namespace Tarvenor.Model.AllianceItems;

/// The server sent a page of the purchases in the alliance's shop.
public sealed class AllianceShopHistoryServiceResponseSignal : Signal<Resp.AllianceShopHistoryList, ServerActionType>;
