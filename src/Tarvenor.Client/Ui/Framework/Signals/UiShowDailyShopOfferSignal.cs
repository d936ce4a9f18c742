namespace Tarvenor.Ui.Framework.Signals;

/// The test groups are known: the shop's offer of the day may be shown.
public sealed class UiShowDailyShopOfferSignal : Signal;
