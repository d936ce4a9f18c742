using System.Globalization;
using System.IO.Compression;

namespace Tarvenor.Services.Assets;

/// <summary>Downloaded bundles in the data folder, one version of each. The version is the hash of the bundle's content. Thread-safe.</summary>
static class BundleCache
{
    public static string FolderOf(string name, UInt128 version) =>
        Path.Combine(Device.DataFolder, "bundles", name, version.ToString("x32", CultureInfo.InvariantCulture));

    /// <summary>A version that cannot be deleted, because another game reads it, stays until the next time.</summary>
    public static void RemoveOtherVersions(string name, UInt128 version)
    {
        string kept = FolderOf(name, version), all = Path.GetDirectoryName(kept)!;
        if (!Directory.Exists(all)) return;
        foreach (string folder in Directory.GetDirectories(all).Where(folder => folder != kept))
        {
            try
            {
                Directory.Delete(folder, recursive: true);
            }
            catch (Exception e) when (e is IOException or UnauthorizedAccessException) { }
        }
    }

    /// <summary>Throws if the stored files do not match the version any more.</summary>
    public static void Check(string name, UInt128 version)
    {
        if (ManifestEntry.Of(FolderOf(name, version)).Hash != version) throw new InvalidDataException("The stored files are damaged");
    }

    /// <summary>Unpacks a zip archive. Throws, and keeps nothing, if its content does not match the version.</summary>
    public static void Store(string name, UInt128 version, byte[] archive)
    {
        string folder = FolderOf(name, version), fresh = folder + ".new";
        if (Directory.Exists(fresh)) Directory.Delete(fresh, recursive: true);
        SafeFile.CreateFolder(fresh);
        ZipFile.ExtractToDirectory(new MemoryStream(archive), fresh);
        if (ManifestEntry.Of(fresh).Hash != version)
        {
            Directory.Delete(fresh, recursive: true);
            throw new InvalidDataException("The content is not that of the manifest");
        }
        if (Directory.Exists(folder)) Directory.Delete(folder, recursive: true);
        Directory.Move(fresh, folder);
    }
}
