/*
 * Collects the records for buildings, troops, guardians, icons and banners into one
 * GameAssetDatabase and writes it as JSON into a bundle. Most of the records come from helper
 * classes, which all look up their assets through the same MadeAssets. The result is stored in two
 * steps, first the file and then the index entry that leads to it.
 */
using Tarvenor.Content.Commands;
using Tarvenor.Content.Figures;
using Tarvenor.Services.Assets;
using Tarvenor.Services.Assets.Records;
using Tarvenor.Vocabulary;
using Tarvenor.WorldMap.Figures;

namespace Tarvenor.Content.Databases;

/// <summary>Writes the databases that map objects of the game to their pictures and models.</summary>
public sealed class DatabasesCommand : Command
{
    public override string Name => "databases";
    public override string Does => "the records that lead from the game's things to their pictures and models";
    /// <summary>
    /// Has to follow the Make stage, because the records refer to assets that other commands
    /// produce.
    /// </summary>
    public override Stage Stage => Stage.Describe;
    /// <summary>
    /// The enums and rules decide which records exist, and the asset classes decide their shape, so
    /// a change to any of them requires a new database.
    /// </summary>
    public override IReadOnlyList<string> Sources =>
        ["src/Tarvenor.Rules/**/*.cs", "src/Tarvenor.Client/Services/Assets/**/*.cs", "src/Tarvenor.Client/Vocabulary/*.cs"];

    /// <summary>
    /// Troops and banners are listed here directly. Events and report headers both take their
    /// pictures from "banners/", so an event and a header of the same name would share one.
    /// </summary>
    public override void Run(Workshop workshop)
    {
        var made = new MadeAssets(workshop);
        var database = new GameAssetDatabase
        {
            Guid = "base",
            BuildingEnvironments = [BuildingRecords.Environment(made)],
            Buildings = BuildingRecords.All(made),
            DivinePowers = PowerRecords.All(made),
            Monsters = GuardianRecords.Monsters(made),
            Guardians = GuardianRecords.All(made),
            Troops =
            [
                .. TroopsCommand.Kinds.Select(kind => new TroopAsset { Type = kind.Id, PrefabLocation = made.Find(TroopAssets.Template(kind.Id)) }),
            ],
            GuardianChests = GuardianRecords.Chests(made),
            GuardianSkills = GuardianRecords.Skills(made),
            GuardianGearIcons = GuardianRecords.Gear(made),
            Icons = IconRecords.All(made),
            Modifiers = ModifierRecords.All(made),
            ContinuousEventBanners = [.. IconRecords.Events.Select(e => new ContinuousEventBannerAsset { Id = e, AssetLocation = made.Find($"banners/{e}") })],
            ReportHeaderses =
            [
                .. Enum.GetValues<UiReportHeader>().Except([UiReportHeader.None])
                    .Select(h => new ReportHeaderAsset { Id = h, AssetLocation = made.Find($"banners/{h}") }),
            ],
        };
        const string bundle = AssetBundleConstants.GAME_ASSET_DATABASES_ASSET_BUNDLE;
        // The writer belongs to this command and this bundle; Workshop finishes it after Run
        // returns, so nothing is closed here.
        var to = workshop.Bundle(bundle);
        to.Write("base.json", DataAsset.Write(database));
        // The entry must name the same file as the Write above. Its path is derived from "base",
        // which is also the database's Guid, so these have to change together.
        to.Add(AssetEntry.With(AssetBundleConstants.GetGameAssetDatabasePath("base"), AssetType.Data,
            "base.json", new DataSettings(nameof(GameAssetDatabase))));
    }
}
