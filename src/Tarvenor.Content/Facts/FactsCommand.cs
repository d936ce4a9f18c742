/*
 * Adds every text file in the facts folder to the built-in bundle as a text asset named after the
 * file, and then the logger's JSON settings as a data asset.
 */
using Tarvenor.Content.Commands;
using Tarvenor.Services.Logging;

namespace Tarvenor.Content.Facts;

/// <summary>Copies short configuration texts: versions, the memory that is required to keep two scenes loaded, and log settings.</summary>
public sealed class FactsCommand : Command
{
    const string FOLDER = "facts";

    public override string Name => "facts";
    public override string Does => "facts about this build";
    public override IReadOnlyList<string> Sources => [$"content/{FOLDER}/*"];

    public override void Run(Workshop workshop)
    {
        var bundle = workshop.Bundle(ContentLayout.BuiltIn);
        // Sorted by ordinal comparison, because the file system guarantees no order.
        foreach (string file in Directory.EnumerateFiles(Path.Combine(workshop.Content, FOLDER), "*.txt").Order(StringComparer.Ordinal))
            bundle.Add(Path.GetFileNameWithoutExtension(file), AssetType.Text, Path.GetFileName(file), File.ReadAllBytes(file));
        // The loop takes only *.txt, so this file is added separately. Its name and asset path
        // come from LoggerSettingsSO, and the source file must be renamed along with that
        // constant.
        const string settings = LoggerSettingsSO.FileName + ".json";
        bundle.Add(
            AssetEntry.With(LoggerSettingsSO.SettingsPath + LoggerSettingsSO.FileName, AssetType.Data, settings, new DataSettings(nameof(CoreLoggerSettings))));
        bundle.Write(settings, File.ReadAllBytes(Path.Combine(workshop.Content, FOLDER, settings)));
    }
}
