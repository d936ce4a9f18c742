using Tarvenor.Engine.Testing;

namespace Tarvenor.Engine;

/// What is there before any bundle: texts, fonts, and the parts of the interface.
public static class BuiltIn
{
    static AssetBundle? s_bundle;

    static BuiltIn() => Statics.OnReset(() => s_bundle = null);

    public static AssetBundle Bundle => s_bundle ??= Open();

    /// None if there is no such file.
    public static TextAsset? Text(string name) => Load<TextAsset>(name);
    public static T? Load<T>(string path) where T : EngineObject => Bundle.Load<T>(path);

    static AssetBundle Open()
    {
        string folder = Path.Combine(ContentFolder.Path, ContentLayout.BuiltIn);
        bool made = File.Exists(Path.Combine(folder, AssetIndex.FileName));
        if (!made) EngineLog.Write(LogLevel.Warning, nameof(BuiltIn), "There is no content in {0}", folder);
        return new(folder, made ? AssetIndex.Load(folder) : new AssetIndex([]));
    }
}
