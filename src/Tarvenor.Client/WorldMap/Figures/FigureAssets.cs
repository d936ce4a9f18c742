namespace Tarvenor.WorldMap.Figures;

/// <summary>Where the figures of monsters and guardians lie in their bundle.</summary>
public static class FigureAssets
{
    public const string Bundle = "monsters";
    /// <summary>Looks are numbered from 1.</summary>
    public const int Looks = 3;

    public static string Mesh(string type, int look) => $"figures/{type}{look}.mesh";
    public static string Clip(string type, FigureClip clip) => $"figures/{type}_{clip}.poses";
    public static string Material(FigureFinish finish) => $"figures/{finish}.material";
    /// <summary>The animator controller of a guardian whose figure has this finish.</summary>
    public static string Controller(string type, FigureFinish finish) => $"figures/{type}_{finish}.controller";
    /// <summary>The template of a full-size guardian.</summary>
    public static string Guardian(string type, int look) => $"Assets/Content/Guardians/{type}{look}";
    /// <summary>The template of a figure on the world map.</summary>
    public static string Monster(string type, int look) => $"Assets/Content/Monsters/{type}{look}";

    /// <summary>All meshes are built full size; younger looks are drawn smaller.</summary>
    public static float ScaleOf(int look) => 0.7f + 0.1f * look;
}
