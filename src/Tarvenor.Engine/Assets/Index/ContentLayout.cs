namespace Tarvenor.Engine;

/// <summary>The structure of the folder that the content tool creates.</summary>
public static class ContentLayout
{
    /// <summary>Contains one folder per bundle, and the manifest.</summary>
    public const string Bundles = "StreamingAssets";
    /// <summary>Contains the assets that are available before any bundle: interface parts, fonts, texts and sounds. It has an index, like a bundle.</summary>
    public const string BuiltIn = "BuiltIn";
}
