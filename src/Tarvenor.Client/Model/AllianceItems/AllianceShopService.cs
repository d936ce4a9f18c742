namespace Tarvenor.Model.AllianceItems;

/// Hears of the items of the alliance.
public sealed class AllianceShopService() : ComingService(
    "alliance", typeof(Resp.AllianceInventoryItemList), typeof(Resp.AllianceInventoryItem), typeof(Resp.AllianceShopHistoryList)), IAllianceShopService;
