namespace Tarvenor.Ui.Framework.Signals;

/// The player no longer looks for alliances.
public sealed class UiCancelSearchAllianceTriggeredSignal : Signal;
