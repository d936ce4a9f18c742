namespace Tarvenor.Engine;

/// <summary>The assets that are available before any bundle: texts, fonts, and the parts of the interface.</summary>
public static class BuiltIn
{
    static Lazy<AssetBundle>? s_bundle;

    static BuiltIn() => Statics.OnReset(() => s_bundle = null);

    public static AssetBundle Bundle => (s_bundle ??= new(Open)).Value;

    static string Folder => Path.Combine(ContentFolder.Path, ContentLayout.BuiltIn);
    static bool IsMade => File.Exists(Path.Combine(Folder, AssetIndex.FileName));

    /// <summary>Returns null if the file does not exist.</summary>
    public static TextAsset? Text(string name) => Load<TextAsset>(name);
    public static T? Load<T>(string path) where T : EngineObject => Bundle.Load<T>(path);

    /// <summary>Reads the index and decodes all pictures on other threads, for a program that is about to need them.
    /// An access before the end waits only for its own file, and receives errors of that file.</summary>
    public static void ReadAhead()
    {
        if (s_bundle != null || !IsMade) return;
        var bundle = s_bundle = new(static () =>
        {
            var opened = Open();
            foreach (var work in opened.Preparations()) Background.Ahead(work);     // started before other code can access the bundle
            return opened;
        });
        Background.Ahead(() => _ = bundle.Value);
    }

    static AssetBundle Open()
    {
        if (IsMade) return new(Folder, AssetIndex.Load(Folder));
        EngineLog.Write(LogLevel.Warning, nameof(BuiltIn), "There is no content in {0}", Folder);
        return new(Folder, new AssetIndex([]));
    }
}
