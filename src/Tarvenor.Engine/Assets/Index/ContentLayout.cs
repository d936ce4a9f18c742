namespace Tarvenor.Engine;

/// The structure of the folder that the content tool creates.
public static class ContentLayout
{
    /// Contains one folder per bundle, and the manifest.
    public const string Bundles = "StreamingAssets";
    /// Contains the assets that are available before any bundle: interface parts, fonts, texts and sounds. It has an index, like a bundle.
    public const string BuiltIn = "BuiltIn";
}
