namespace Tarvenor.Ui.Framework.Signals;

/// <summary>The test groups are known: the shop's offer of the day may be shown.</summary>
public sealed class UiShowDailyShopOfferSignal : Signal;
