namespace Tarvenor.Ui.Framework.Signals;

/// <summary>What the player has typed cannot be looked for; the text says why.</summary>
public sealed class UiSearchAllianceErrorSignal : Signal<string>;
