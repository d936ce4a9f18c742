namespace Tarvenor.Ui.Framework.Signals;

/// <summary>Opens the shop at a kind of offer, with all products or only those of a tag.</summary>
public sealed class UiOpenShopSignal : Signal<PaymentOfferType, string>;
