namespace Tarvenor.Frame.Locales;

/// <summary>Requests a change to a locale, given by its name, such as "de_DE".</summary>
public sealed class SwitchLocaleSignal : Signal<string>;
