namespace Tarvenor.Ui.Framework.Signals;

/// <summary>The login is complete: an offer made for this player may be shown.</summary>
public sealed class UiShowTargetedOfferSignal : Signal;
