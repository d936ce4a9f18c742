namespace Tarvenor.Engine;

/// <summary>Reads each type of asset from its file.</summary>
static class AssetReaders
{
    internal static EngineObject Read(AssetBundle bundle, AssetEntry entry) => entry.Type switch
    {
        AssetType.Texture => bundle.Pictures.Texture(entry),
        AssetType.Sprite => bundle.Pictures.Sprite(entry),
        AssetType.Material => entry.Read<MaterialSettings>().Make(),
        AssetType.AnimatorController => entry.Read<AnimatorSettings>().Make(entry.Path, bundle),
        AssetType.Mesh => MeshFile.Read(bundle.ReadFile(entry)),
        AssetType.Poses => PoseClip.Read(bundle.ReadFile(entry)),
        AssetType.Text => new TextAsset(bundle.ReadFile(entry)),
        AssetType.Sound => WaveFile.Read(bundle.ReadFile(entry)),
        AssetType.Data => DataAsset.Read(bundle.ReadFile(entry), entry.Read<DataSettings>().Class),
        AssetType.Template => Templates.Build(bundle, entry),
        _ => throw new NotSupportedException($"{entry.Type} assets cannot be read"),
    };

    /// <summary>Returns the slow part of reading, which can run on another thread before the asset is created. Null if there is none.</summary>
    internal static Action? Preparation(AssetBundle bundle, AssetEntry entry) =>
        entry.Type is AssetType.Texture or AssetType.Sprite ? bundle.Pictures.Preparation(entry) : null;

    /// <summary>Avoids reading assets that cannot be of the requested class.</summary>
    internal static bool MayBe<T>(AssetType type)
    {
        var made = type switch
        {
            AssetType.Texture => typeof(Texture),
            AssetType.Sprite => typeof(Sprite),
            AssetType.Material => typeof(Material),
            AssetType.AnimatorController => typeof(AnimatorController),
            AssetType.Mesh => typeof(Mesh),
            AssetType.Poses => typeof(PoseClip),
            AssetType.Text => typeof(TextAsset),
            AssetType.Sound => typeof(SoundClip),
            AssetType.Template => typeof(SceneObject),
            AssetType.Data => typeof(EngineObject),
            _ => null,
        };
        return made != null && (typeof(T).IsAssignableFrom(made) || typeof(T).IsAssignableTo(made));
    }
}
