namespace Tarvenor.Model.Payments;

/// The player has pressed the buy button of a product.
public sealed class BuyProductSignal : Signal<TvProduct>;
