using System.Security.Cryptography;

namespace Tarvenor.Engine;

/// <param name="Hash">A hash of the bundle's contents.</param>
/// <param name="Bytes">The total size of its files.</param>
/// <param name="Needs">The bundles that this one depends on directly.</param>
public sealed record ManifestEntry(string Name, UInt128 Hash, long Bytes, IReadOnlyList<string> Needs)
{
    /// <summary>Creates the entry for the bundle in a folder. The result is the same on every system. Thread-safe.</summary>
    public static ManifestEntry Of(string folder)
    {
        using var hash = IncrementalHash.CreateHash(HashAlgorithmName.SHA256);
        long bytes = 0;
        var files = Directory.EnumerateFiles(folder, "*", SearchOption.AllDirectories);
        foreach (string file in files.OrderBy(file => file.Replace('\\', '/'), StringComparer.Ordinal))
        {
            byte[] content = File.ReadAllBytes(file);
            hash.AppendData(content);
            bytes += content.Length;
        }
        byte[] sum = hash.GetCurrentHash();
        return new(Path.GetFileName(folder), new(BitConverter.ToUInt64(sum, 0), BitConverter.ToUInt64(sum, 8)), bytes, []);
    }
}
