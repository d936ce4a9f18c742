namespace Tarvenor.Frame.Prefs;

/// Hands the stored values to static code, which nobody injects.
public sealed class ContextSingletons
{
    static ContextSingletons() => Statics.OnReset(() => TvPlayerPrefsInstance = null);

    /// None before the first login has made its context.
    public static ITvPlayerPrefs? TvPlayerPrefsInstance { get; private set; }

    [Inject] public ITvPlayerPrefs TvPlayerPrefs { get => TvPlayerPrefsInstance!; set => TvPlayerPrefsInstance = value; }
}
