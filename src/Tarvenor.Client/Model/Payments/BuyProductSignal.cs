namespace Tarvenor.Model.Payments;

/// <summary>The player has pressed the buy button of a product.</summary>
public sealed class BuyProductSignal : Signal<TvProduct>;
