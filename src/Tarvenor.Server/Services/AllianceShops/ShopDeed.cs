namespace Tarvenor.Server.Services.AllianceShops;

/// An entry in the history of an alliance's shop.
public sealed record ShopDeed(long Id, long Person, long Time, string Item, Resp.AllianceShopActionType Action);
