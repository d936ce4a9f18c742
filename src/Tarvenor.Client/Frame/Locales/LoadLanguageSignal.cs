namespace Tarvenor.Frame.Locales;

/// Loads the texts of the current language.
public sealed class LoadLanguageSignal : Signal;
