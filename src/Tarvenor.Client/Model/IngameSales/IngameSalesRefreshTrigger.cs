namespace Tarvenor.Model.IngameSales;

/// <summary>There are new offers in the bazaar.</summary>
public sealed class IngameSalesRefreshTrigger : Signal;
