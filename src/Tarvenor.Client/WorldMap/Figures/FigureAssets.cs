namespace Tarvenor.WorldMap.Figures;

/// Where the figures of monsters and guardians lie in their bundle.
public static class FigureAssets
{
    public const string Bundle = "monsters";
    /// Looks are numbered from 1.
    public const int Looks = 3;

    public static string Mesh(string type, int look) => $"figures/{type}{look}.mesh";
    public static string Clip(string type, FigureClip clip) => $"figures/{type}_{clip}.poses";
    public static string Material(FigureFinish finish) => $"figures/{finish}.material";
    /// The template of a figure on the world map.
    public static string Monster(string type, int look) => $"Assets/Content/Monsters/{type}{look}";

    /// All meshes are built full size; younger looks are drawn smaller.
    public static float ScaleOf(int look) => 0.7f + 0.1f * look;
}
