namespace Tarvenor.Ui.Framework.Signals;

/// What the player has typed cannot be looked for; the text says why.
public sealed class UiSearchAllianceErrorSignal : Signal<string>;
