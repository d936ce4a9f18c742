namespace Tarvenor.Model.IngameSales;

/// There are new offers in the bazaar.
public sealed class IngameSalesRefreshTrigger : Signal;
