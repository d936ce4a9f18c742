namespace Tarvenor.Model.IngameSales;

/// <summary>The server sent the offers of the bazaar.</summary>
public sealed class IngameSalesListResponseReceivedSignal : Signal<Resp.ItemDiscountList>;
