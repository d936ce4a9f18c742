namespace Tarvenor.Model.AllianceItems;

/// Buys in the shop of the alliance.
public interface IAllianceShopService;
