namespace Tarvenor.Frame.Locales;

/// The name of the locale that the player wants, as "de_DE".
public sealed class SwitchLocaleSignal : Signal<string>;
