namespace Tarvenor.Engine;

/// The sorting layers of canvases and renderers, from back to front.
public static class SortingLayers
{
    static SortingLayers() => Statics.OnReset(static () => Names = []);

    public static IReadOnlyList<string> Names { get; set; } = [];

    /// An unknown name is treated as the first layer.
    internal static int Place(string name)
    {
        for (int i = 0; i < Names.Count; i++)
            if (Names[i] == name) return i;
        return 0;
    }
}
