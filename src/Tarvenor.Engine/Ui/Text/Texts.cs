namespace Tarvenor.Engine;

/// <summary>Calculates text layouts. The result does not depend on a window. Use it only on the main thread.</summary>
public static class Texts
{
    static readonly Typesetter s_typesetter = new();

    public static TextLayout Measure(ReadOnlySpan<char> text, in TextSettings settings)
    {
        var layout = new TextLayout();
        Measure(text, settings, layout);
        return layout;
    }

    /// <summary>Reuses the memory of an existing layout.</summary>
    public static void Measure(ReadOnlySpan<char> text, in TextSettings settings, TextLayout into) => s_typesetter.Set(text, settings, into);
}
