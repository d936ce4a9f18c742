namespace Tarvenor.Frame.Locales;

/// <summary>Loads the texts of the current language.</summary>
public sealed class LoadLanguageSignal : Signal;
