using System.Reflection;

namespace Tarvenor.Engine;

/// <summary>The folder with the built content: "content" beside the program or, in a development build, the folder that the build has configured.</summary>
public static class ContentFolder
{
    static string? s_path;

    static ContentFolder() => Statics.OnReset(() => s_path = null);

    public static string Path
    {
        get => s_path ??= Find();
        set => s_path = value;
    }
    /// <summary>The folder of the bundles and their manifest.</summary>
    public static string Bundles => System.IO.Path.Combine(Path, ContentLayout.Bundles);

    static string Find()
    {
        string beside = System.IO.Path.Combine(AppContext.BaseDirectory, "content");
        if (Directory.Exists(beside)) return beside;
        var named = Assembly.GetEntryAssembly()?.GetCustomAttributes<AssemblyMetadataAttribute>().FirstOrDefault(a => a.Key == nameof(ContentFolder));
        return named?.Value ?? beside;
    }
}
