namespace Tarvenor.Engine;

/// Names that order canvases and renderers before their sorting orders do: the first lies at the back.
public static class SortingLayers
{
    static SortingLayers() => Statics.OnReset(static () => Names = []);

    public static IReadOnlyList<string> Names { get; set; } = [];

    /// An unknown name counts as the first.
    internal static int Place(string name)
    {
        for (int i = 0; i < Names.Count; i++)
            if (Names[i] == name) return i;
        return 0;
    }
}
