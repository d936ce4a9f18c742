namespace Tarvenor.Ui.Framework.Signals;

/// <summary>The player no longer looks for alliances.</summary>
public sealed class UiCancelSearchAllianceTriggeredSignal : Signal;
