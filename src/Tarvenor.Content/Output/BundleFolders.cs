/*
 * Puts the built-in bundle directly into the output folder and the others into a common subfolder.
 * All lists only folders that exist, the built-in one first and the rest in ordinal order,
 * whatever order the file system returns.
 */
namespace Tarvenor.Content.Output;

/// <summary>Maps the folders of the content to bundles.</summary>
static class BundleFolders
{
    public static string Of(string output, string bundle) =>
        bundle == ContentLayout.BuiltIn ? Path.Combine(output, bundle) : Path.Combine(output, ContentLayout.Bundles, bundle);

    public static IEnumerable<string> All(string output)
    {
        string builtIn = Of(output, ContentLayout.BuiltIn), bundles = Path.Combine(output, ContentLayout.Bundles);
        if (Directory.Exists(builtIn)) yield return builtIn;
        if (!Directory.Exists(bundles)) yield break;
        foreach (string folder in Directory.GetDirectories(bundles).Order(StringComparer.Ordinal)) yield return folder;
    }
}
