namespace Tarvenor.Server.Services.AllianceShops;

/// <summary>An entry in the history of an alliance's shop.</summary>
public sealed record ShopDeed(long Id, long Person, long Time, string Item, Resp.AllianceShopActionType Action);
