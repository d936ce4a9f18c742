namespace Tarvenor.Engine;

/// <summary>The sorting layers of canvases and renderers, from back to front.</summary>
public static class SortingLayers
{
    static SortingLayers() => Statics.OnReset(static () => Names = []);

    public static IReadOnlyList<string> Names { get; set; } = [];

    /// <summary>An unknown name is treated as the first layer.</summary>
    internal static int Place(string name)
    {
        for (int i = 0; i < Names.Count; i++)
            if (Names[i] == name) return i;
        return 0;
    }
}
