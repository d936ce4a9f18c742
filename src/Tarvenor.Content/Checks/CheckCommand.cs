/*
 * Looks over the finished output of the other commands and reports what is missing or too large.
 * Run gathers the asset paths of all bundles, then tests files, attribute icons and total size,
 * and ends with the translations. Faults make the build fail, while a note only prints a line. It
 * builds nothing itself.
 */
using Tarvenor.Content.Commands;
using Tarvenor.Content.Output;
using Tarvenor.Frame.Locales;
using Tarvenor.Vocabulary;

namespace Tarvenor.Content.Checks;

/// <summary>Checks all built content for problems that a single command cannot detect.</summary>
public sealed class CheckCommand : Command
{
    /// <summary>The maximum total size of all bundles, because scene changes have to wait for them.</summary>
    const long MostBytes = 80_000_000;

    /// <summary>
    /// Commands of one stage run in ordinal order of their names, so this name also decides which
    /// other Join commands come before the check.
    /// </summary>
    public override string Name => "check";
    public override string Does => "whether something is missing or too large";
    public override Stage Stage => Stage.Join;
    /// <summary>
    /// The bundles need no mention here: in a run of "all", any command that ran earlier makes this
    /// one run too.
    /// </summary>
    public override IReadOnlyList<string> Sources => ["src/Tarvenor.Client/Vocabulary/*.cs"];

    public override void Run(Workshop workshop)
    {
        var paths = new HashSet<string>(StringComparer.OrdinalIgnoreCase);
        foreach (string bundle in BundleFolders.All(workshop.Output))
            foreach (var asset in AssetIndex.Load(bundle).Assets)
            {
                paths.Add(asset.Path);
                if (asset.File != null && !File.Exists(Path.Combine(bundle, asset.File))) workshop.Fault($"{asset.Path} has lost its file {asset.File}");
            }
        // None and All do not stand for a single attribute and need no icon.
        foreach (var attribute in Enum.GetValues<UiTroopAttribute>().Except([UiTroopAttribute.None, UiTroopAttribute.All])
            .Where(a => !paths.Contains($"icons/attribute/{a}")))
            workshop.Fault($"there is no icon for {attribute}");

        long bytes = ManifestFile.Load(Path.Combine(workshop.Output, ContentLayout.Bundles)).Bundles.Sum(b => b.Bytes);
        // Exactly 80,000,000 bytes still pass; 85,300,000 are reported as "85 MB, more than 80".
        if (bytes > MostBytes) workshop.Fault($"the bundles take {bytes / 1_000_000} MB, more than {MostBytes / 1_000_000}");
        NoteUntranslated(workshop);
    }

    static void NoteUntranslated(Workshop workshop)
    {
        string builtIn = BundleFolders.Of(workshop.Output, ContentLayout.BuiltIn);
        // Catches both a missing entry and an entry without a file; without the list, the
        // comparison below is impossible.
        if (AssetIndex.Load(builtIn).Assets.FirstOrDefault(asset => asset.Path == TranslatedLocales.FileName)?.File is not { } list)
        {
            workshop.Fault("the texts were not packed");
            return;
        }
        var translated = File.ReadLines(Path.Combine(builtIn, list)).Select(LocaleHelper.Parse);
        // Locales absent from the list are only noted, because their texts fall back to English.
        Locale[] others = [.. Enum.GetValues<Locale>().Except([Locale.None, .. translated])];
        if (others.Length > 0) workshop.Note($"{string.Join(", ", others)} fall back to English");
    }
}
