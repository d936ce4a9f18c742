namespace Tarvenor.Ui.Framework.Signals;

/// The player has tapped a link in a text: its id and its arguments.
public sealed class UiTextLinkActionSignal : Signal<string, string[]>;
