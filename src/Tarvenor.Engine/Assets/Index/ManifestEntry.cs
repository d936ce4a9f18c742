using System.Security.Cryptography;

namespace Tarvenor.Engine;

/// <param name="Hash">Changes with any byte of the bundle.</param>
/// <param name="Bytes">Size of all its files.</param>
/// <param name="Needs">Bundles whose assets this one uses directly.</param>
public sealed record ManifestEntry(string Name, UInt128 Hash, long Bytes, IReadOnlyList<string> Needs)
{
    /// Describes the bundle in a folder, the same on every system. Any thread.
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
