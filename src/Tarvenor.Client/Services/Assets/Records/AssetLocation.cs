namespace Tarvenor.Services.Assets.Records;

/// <summary>The path of an asset and its bundle. An empty path means that there is no asset.</summary>
public readonly record struct AssetLocation(string AssetPath, string AssetBundle)
{
    public bool IsEmpty => string.IsNullOrEmpty(AssetPath);
}
