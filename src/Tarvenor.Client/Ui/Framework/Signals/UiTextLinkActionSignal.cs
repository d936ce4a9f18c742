namespace Tarvenor.Ui.Framework.Signals;

/// <summary>The player has tapped a link in a text: its id and its arguments.</summary>
public sealed class UiTextLinkActionSignal : Signal<string, string[]>;
