namespace Tarvenor.Services.Assets;

/// <summary>The source of a bundle.</summary>
public enum AssetBundleLocation
{
    /// <summary>Installed with the program.</summary>
    Local = 0,
    /// <summary>Loaded from `AssetLoader.RemoteUrl`.</summary>
    Remote = 1,
}
