/*
 * Builds a copy of the content folder in which the files matching a pattern are spoiled, restarts
 * the server on it and plays into the city. Each case then opens the map, confirms a message if
 * one is expected, returns to the city and starts to upgrade a building. At the end the damage
 * must be on record, either among the server's failures or in the client's error log.
 */
using System.IO.Enumeration;
using Tarvenor.Services.Trackers;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Vocabulary;

namespace Tarvenor.Play.Tests;

/// <summary>Starts the game with damaged map files. The map is loaded before the city, so an error must not prevent the start.</summary>
public sealed class DamagedMapTests : IDisposable
{
    /// <summary>
    /// These are beginnings of the messages and are compared with StartsWith.
    /// </summary>
    const string NO_MAP = "The world map cannot be shown", NO_SECTOR = "This part of the world map", NO_THINGS = "A file of the world map";

    readonly PlayRig _play = new();

    public enum Damage { Empty, Cut, Wrong, Missing }

    public void Dispose() => _play.Dispose();

    /// <param name="message">Null if the map stays usable and only the log contains the file.</param>
    [Theory]
    [InlineData("worldmap/map/*.mapping.bytes", Damage.Empty, NO_MAP)]
    [InlineData("worldmap/map/*.mapping.bytes", Damage.Missing, NO_MAP)]
    [InlineData("worldmap/map/sector_??.bytes", Damage.Cut, NO_SECTOR)]
    [InlineData("worldmap/map/sector_??_header.bytes", Damage.Empty, null)]
    [InlineData("worldmap/map/*.png", Damage.Cut, null)]
    [InlineData("worldmap/*.mesh", Damage.Wrong, null)]
    [InlineData("worldmap/index.json", Damage.Cut, NO_MAP)]
    [InlineData("monsters/figures/*", Damage.Cut, null)]
    [InlineData("worldmap_tiles.bin", Damage.Wrong, NO_THINGS)]
    public void The_damage_is_reported_and_the_city_stays_playable(string files, Damage damage, string? message)
    {
        string content = Path.Combine(_play.Folder, "content");
        Mirror(ContentFolder.Path, content, $"*/{files}", damage);
        ContentFolder.Path = content;
        // The path is changed before the restart, so that the new server and the client's start
        // both meet the spoiled files.
        _play.KillServer();
        _play.RestartServer();
        _play.PlayUntilCity();
        _play.Rig.Errors.Clear();

        _play.Click("Map");
        if (message != null)
        {
            _play.Until(() => _play.Rig.VisibleTexts().Any(text => text.StartsWith(message, StringComparison.Ordinal)), "told");
            _play.Rig.Errors.Clear();
            _play.Click("OK");
        }
        _play.Run(3);
        _play.Rig.Errors.Clear();
        // Without a map the player ends up in the city again after the message, so only the other
        // cases have to click the way back.
        if (message != NO_MAP) _play.Click("City");
        _play.Until(() => _play.Application is { InsideCity: true, InSceneTransition: false }, "back in the city");
        _play.Run(1);

        _play.ClickBuilding(slot: 1);
        _play.ClickAction(UiActionButtonType.UpgradeBuilding);
        _play.WaitFor(DialogType.Upgrade);
        // The damaged tiles are the server's failure, and exactly one must name the file. The
        // other cases are looked up in the client's log.
        if (message == NO_THINGS) Assert.Contains(files, Assert.Single(_play.TakeServerFailures()).Message, StringComparison.Ordinal);
        else Assert.Contains("cannot be read", File.ReadAllText(Path.Combine(Device.DataFolder, ErrorLog.FileName)), StringComparison.Ordinal);
    }

    /// <summary>Creates links to all files of the content, except for those that match the pattern.</summary>
    static void Mirror(string from, string to, string pattern, Damage damage)
    {
        foreach (string file in Directory.EnumerateFiles(from, "*", SearchOption.AllDirectories))
        {
            string copy = Path.Combine(to, Path.GetRelativePath(from, file));
            Directory.CreateDirectory(Path.GetDirectoryName(copy)!);
            // Intact files become links, while spoiled ones are written as new files, so the real
            // content is not altered. For Missing neither is created, only the folder.
            if (!FileSystemName.MatchesSimpleExpression(pattern, file.Replace('\\', '/'))) File.CreateSymbolicLink(copy, file);
            else if (damage != Damage.Missing) File.WriteAllBytes(copy, Spoil(File.ReadAllBytes(file), damage));
        }
    }

    /// <summary>
    /// Cut keeps the first half, so 9 bytes become 4. Missing does not get here, as Mirror skips
    /// it, and the last arm serves Wrong.
    /// </summary>
    static byte[] Spoil(byte[] bytes, Damage damage) => damage switch
    {
        Damage.Empty => [],
        Damage.Cut => bytes[..(bytes.Length / 2)],
        _ => "This is some other file."u8.ToArray(),
    };
}
