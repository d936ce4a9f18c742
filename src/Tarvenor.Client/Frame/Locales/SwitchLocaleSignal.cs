namespace Tarvenor.Frame.Locales;

/// Requests a change to a locale, given by its name, such as "de_DE".
public sealed class SwitchLocaleSignal : Signal<string>;
