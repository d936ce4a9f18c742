namespace Tarvenor.Engine;

/// Lays texts out, with or without a window in the same way. Main thread only.
public static class Texts
{
    static readonly Typesetter s_typesetter = new();

    public static TextLayout Measure(ReadOnlySpan<char> text, in TextSettings settings)
    {
        var layout = new TextLayout();
        Measure(text, settings, layout);
        return layout;
    }

    /// Uses the memory of an older layout again.
    public static void Measure(ReadOnlySpan<char> text, in TextSettings settings, TextLayout into) => s_typesetter.Set(text, settings, into);
}
