namespace Tarvenor.Model.IngameSales;

/// The server sent the offers of the bazaar.
public sealed class IngameSalesListResponseReceivedSignal : Signal<Resp.ItemDiscountList>;
