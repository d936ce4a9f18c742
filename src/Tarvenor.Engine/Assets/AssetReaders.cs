namespace Tarvenor.Engine;

/// How each type of asset comes out of its file.
static class AssetReaders
{
    internal static EngineObject Read(AssetBundle bundle, AssetEntry entry) => entry.Type switch
    {
        AssetType.Text => new TextAsset(bundle.ReadFile(entry)),
        AssetType.Data => DataAsset.Read(bundle.ReadFile(entry), entry.Read<DataSettings>().Class),
        AssetType.Template => Templates.Build(bundle, entry),
        _ => throw new NotSupportedException($"{entry.Type} assets cannot be read yet"),
    };

    /// On another thread: the slow part of reading, if there is one.
    internal static void Prepare(AssetBundle bundle, AssetEntry entry) { }

    /// Spares reading what cannot be of the wanted class anyway.
    internal static bool MayBe<T>(AssetType type) => type switch
    {
        AssetType.Text => typeof(T).IsAssignableFrom(typeof(TextAsset)),
        AssetType.Template => typeof(T).IsAssignableFrom(typeof(SceneObject)),
        AssetType.Data => typeof(T).IsAssignableTo(typeof(DataAsset)) || typeof(T).IsAssignableFrom(typeof(DataAsset)) || typeof(T) == typeof(BundleManifest),
        _ => !typeof(T).IsAssignableTo(typeof(DataAsset)) && typeof(T) != typeof(TextAsset) && typeof(T) != typeof(SceneObject),
    };
}
