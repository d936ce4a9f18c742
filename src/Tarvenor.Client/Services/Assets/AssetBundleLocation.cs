namespace Tarvenor.Services.Assets;

/// The source of a bundle.
public enum AssetBundleLocation
{
    /// Installed with the program.
    Local = 0,
    /// Loaded from `AssetLoader.RemoteUrl`.
    Remote = 1,
}
