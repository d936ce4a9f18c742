namespace Tarvenor.Server.Services.AllianceShops;

/// An entry of a shop's history.
public sealed record ShopDeed(long Id, long Person, long Time, string Item, Resp.AllianceShopActionType Action);
