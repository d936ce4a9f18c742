namespace Tarvenor.Ui.Framework.Signals;

/// Opens the shop at a kind of offer, with all products or only those of a tag.
public sealed class UiOpenShopSignal : Signal<PaymentOfferType, string>;
