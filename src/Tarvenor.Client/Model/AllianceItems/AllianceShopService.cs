namespace Tarvenor.Model.AllianceItems;

// STAND-IN(alliances): the service drops its answers and pushes, and most of its requests are missing.
/// Hears of the items of the alliance.
public sealed class AllianceShopService() : ComingService(
    "alliance", typeof(Resp.AllianceInventoryItemList), typeof(Resp.AllianceInventoryItem), typeof(Resp.AllianceShopHistoryList)), IAllianceShopService;
