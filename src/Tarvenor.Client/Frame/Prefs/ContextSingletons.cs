namespace Tarvenor.Frame.Prefs;

/// <summary>Hands the stored values to static code, which nobody injects.</summary>
public sealed class ContextSingletons
{
    static ContextSingletons() => Statics.OnReset(() => TvPlayerPrefsInstance = null);

    /// <summary>None before the first login has made its context.</summary>
    public static ITvPlayerPrefs? TvPlayerPrefsInstance { get; private set; }

    [Inject] public ITvPlayerPrefs TvPlayerPrefs { get => TvPlayerPrefsInstance!; set => TvPlayerPrefsInstance = value; }
}
