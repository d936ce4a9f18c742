using System.Security.Cryptography;
using System.Text;

namespace Tarvenor.Content.Commands;

/// <summary>Stores a hash of a command's sources and the names of its results, so that it only runs again when a source has
/// changed or a result is missing.</summary>
sealed class Stamp(Command command, Workshop workshop)
{
    /// <summary>The folders of the code that all commands share.</summary>
    static readonly string[] s_common = ["Commands", "Output", "Drawing"];

    readonly string _file = Path.Combine(workshop.Output, ".stamps", command.Name);
    readonly string _now = Fingerprint(command, workshop.Root);

    public bool IsFresh => File.Exists(_file) && File.ReadAllLines(_file) is [var before, .. var results]
        && before == _now && results.All(file => File.Exists(Path.Combine(workshop.Output, file)));

    public void Remove()
    {
        if (File.Exists(_file)) File.Delete(_file);
    }

    public void Write()
    {
        Directory.CreateDirectory(Path.GetDirectoryName(_file)!);
        File.WriteAllLines(_file, workshop.Results.Prepend(_now));
    }

    static string Fingerprint(Command command, string root)
    {
        using var hash = IncrementalHash.CreateHash(HashAlgorithmName.SHA256);
        string ownFolder = command.GetType().Namespace!.Split('.')[^1];
        var code = s_common.Append(ownFolder).Distinct().Select(folder => $"src/Tarvenor.Content/{folder}/**/*.cs");
        foreach (string file in code.Concat(command.Sources).SelectMany(pattern => SourceFiles.Find(root, pattern)))
        {
            hash.AppendData(Encoding.UTF8.GetBytes(Path.GetRelativePath(root, file)));
            hash.AppendData(File.ReadAllBytes(file));
        }
        return Convert.ToHexString(hash.GetHashAndReset());
    }
}
