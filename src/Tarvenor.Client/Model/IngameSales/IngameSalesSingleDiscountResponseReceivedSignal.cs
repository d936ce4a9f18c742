namespace Tarvenor.Model.IngameSales;

/// The server sent one offer of the bazaar.
public sealed class IngameSalesSingleDiscountResponseReceivedSignal : Signal<Resp.ItemDiscount>;
