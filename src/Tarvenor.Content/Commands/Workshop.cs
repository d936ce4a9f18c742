using Tarvenor.Content.Output;

namespace Tarvenor.Content.Commands;

/// <summary>The context of a command: its source and output folders, and the reporting of errors.</summary>
public sealed class Workshop(string content, string output, TextWriter log)
{
    readonly List<string> _faults = [];
    readonly Dictionary<string, BundleWriter> _bundles = [];
    readonly List<string> _loose = [];
    string _command = "";

    /// <summary>The folder with all source content.</summary>
    public string Content { get; } = Path.GetFullPath(content);
    public string Output { get; } = Path.GetFullPath(output);
    public string Root => Path.GetDirectoryName(Path.TrimEndingDirectorySeparator(Content))!;

    public IReadOnlyList<string> Faults => _faults;

    /// <summary>Reports an error. The build fails after all commands have run.</summary>
    public void Fault(string what) => _faults.Add(what);

    /// <summary>Reports a warning.</summary>
    public void Note(string what) => log.WriteLine($"  {what}");

    /// <summary>Returns the writer for this command's assets in a bundle, which can also be <see cref="Tarvenor.Engine.ContentLayout.BuiltIn"/>.</summary>
    public BundleWriter Bundle(string name)
    {
        if (!_bundles.TryGetValue(name, out var bundle)) _bundles[name] = bundle = new(BundleFolders.Of(Output, name), _command);
        return bundle;
    }

    /// <summary>The files by which a later build sees that the results of the last command are still there, relative to the output folder.</summary>
    internal IEnumerable<string> Results => _loose.Concat(_bundles.Values.Select(bundle => Path.GetRelativePath(Output, bundle.IndexFile)));

    /// <summary>Writes a file that belongs to no bundle.</summary>
    public void Write(string file, ReadOnlySpan<byte> bytes)
    {
        Directory.CreateDirectory(Output);
        File.WriteAllBytes(Path.Combine(Output, file), bytes);
        _loose.Add(file);
    }

    internal void Begin(Command command)
    {
        _command = command.Name;
        _loose.Clear();
        _bundles.Clear();
        if (command.Stage > Stage.Describe) return;
        foreach (string bundle in BundleFolders.All(Output))
            if (Directory.Exists(Path.Combine(bundle, _command))) Directory.Delete(Path.Combine(bundle, _command), recursive: true);
    }

    internal void End()
    {
        foreach (var bundle in _bundles.Values) bundle.Finish();
    }
}
