namespace Tarvenor.Engine;

/// Where things lie in the folder that the content tool fills.
public static class ContentLayout
{
    /// One folder per bundle, and the manifest beside them.
    public const string Bundles = "StreamingAssets";
    /// What is there before any bundle: parts of the interface, fonts, texts, sounds. A folder with an index, like a bundle.
    public const string BuiltIn = "BuiltIn";
}
