namespace Tarvenor.Engine;

/// What is there before any bundle: texts, fonts, and the parts of the interface.
public static class BuiltIn
{
    static Lazy<AssetBundle>? s_bundle;

    static BuiltIn() => Statics.OnReset(() => s_bundle = null);

    public static AssetBundle Bundle => (s_bundle ??= new(Open)).Value;

    static string Folder => Path.Combine(ContentFolder.Path, ContentLayout.BuiltIn);
    static bool IsMade => File.Exists(Path.Combine(Folder, AssetIndex.FileName));

    /// None if there is no such file.
    public static TextAsset? Text(string name) => Load<TextAsset>(name);
    public static T? Load<T>(string path) where T : EngineObject => Bundle.Load<T>(path);

    /// Lets other threads read the index and all pictures, for a program that is about to need them.
    /// Whoever asks too early waits for just the file that he needs, and hears of its faults then.
    public static void ReadAhead()
    {
        if (s_bundle != null || !IsMade) return;
        var bundle = s_bundle = new(static () =>
        {
            var opened = Open();
            foreach (var work in opened.Preparations()) Background.Ahead(work);     // before anybody else has the bundle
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
