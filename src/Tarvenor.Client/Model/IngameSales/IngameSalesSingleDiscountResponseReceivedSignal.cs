namespace Tarvenor.Model.IngameSales;

/// <summary>The server sent one offer of the bazaar.</summary>
public sealed class IngameSalesSingleDiscountResponseReceivedSignal : Signal<Resp.ItemDiscount>;
