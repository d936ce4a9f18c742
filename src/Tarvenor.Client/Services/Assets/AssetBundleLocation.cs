namespace Tarvenor.Services.Assets;

/// Where a bundle is looked for.
public enum AssetBundleLocation
{
    /// Among those that came with the program.
    Local = 0,
    /// Below `AssetLoader.RemoteUrl`.
    Remote = 1,
}
