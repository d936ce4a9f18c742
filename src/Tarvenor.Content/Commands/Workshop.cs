using Tarvenor.Content.Output;

namespace Tarvenor.Content.Commands;

/// What a command works with: where its sources lie, where its files go, and whom to tell.
public sealed class Workshop(string content, string output, TextWriter log)
{
    readonly List<string> _faults = [];
    readonly Dictionary<string, BundleWriter> _bundles = [];
    string _command = "";

    /// The folder with everything that is made by hand.
    public string Content { get; } = Path.GetFullPath(content);
    public string Output { get; } = Path.GetFullPath(output);
    public string Root => Path.GetDirectoryName(Path.TrimEndingDirectorySeparator(Content))!;

    public IReadOnlyList<string> Faults => _faults;

    /// Something that must not ship. The build fails with it, after all commands have had their say.
    public void Fault(string what) => _faults.Add(what);

    /// Something worth a look.
    public void Note(string what) => log.WriteLine($"  {what}");

    /// Where this command puts assets of that bundle; <see cref="Tarvenor.Engine.ContentLayout.BuiltIn"/> is one, too.
    public BundleWriter Bundle(string name)
    {
        if (!_bundles.TryGetValue(name, out var bundle)) _bundles[name] = bundle = new(BundleFolders.Of(Output, name), _command);
        return bundle;
    }

    internal void Begin(Command command)
    {
        _command = command.Name;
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
