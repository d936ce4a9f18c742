namespace Tarvenor.Model.IngameSales;

/// <summary>The server said that the offers of the bazaar have expired.</summary>
public sealed class IngameSalesRefreshResponseReceivedSignal : Signal;
