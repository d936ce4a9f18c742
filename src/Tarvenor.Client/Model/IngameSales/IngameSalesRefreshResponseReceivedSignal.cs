namespace Tarvenor.Model.IngameSales;

/// The server said that the offers of the bazaar have expired.
public sealed class IngameSalesRefreshResponseReceivedSignal : Signal;
