using Tarvenor.Content.Commands;

namespace Tarvenor.Content.Facts;

/// Takes over short texts that the program reads about itself: its version, and from how much memory on two scenes stay loaded.
public sealed class FactsCommand : Command
{
    const string FOLDER = "facts";

    public override string Name => "facts";
    public override string Does => "facts about this build";
    public override IReadOnlyList<string> Sources => [$"content/{FOLDER}/*.txt"];

    public override void Run(Workshop workshop)
    {
        var bundle = workshop.Bundle(ContentLayout.BuiltIn);
        foreach (string file in Directory.EnumerateFiles(Path.Combine(workshop.Content, FOLDER), "*.txt").Order(StringComparer.Ordinal))
            bundle.Add(Path.GetFileNameWithoutExtension(file), AssetType.Text, Path.GetFileName(file), File.ReadAllBytes(file));
    }
}
