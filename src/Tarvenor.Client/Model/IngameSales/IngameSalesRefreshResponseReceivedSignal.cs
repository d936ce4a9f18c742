namespace Tarvenor.Model.IngameSales;

/// The offers of the bazaar are over.
public sealed class IngameSalesRefreshResponseReceivedSignal : Signal;
