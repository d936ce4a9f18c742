namespace Tarvenor.Ui.Framework.Signals;

/// The login is complete: an offer made for this player may be shown.
public sealed class UiShowTargetedOfferSignal : Signal;
