namespace Tarvenor.Services.Assets.Records;

/// Where an asset lies. An empty path means none.
public readonly record struct AssetLocation(string AssetPath, string AssetBundle)
{
    public bool IsEmpty => string.IsNullOrEmpty(AssetPath);
}
