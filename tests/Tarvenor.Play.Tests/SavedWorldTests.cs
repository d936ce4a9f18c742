/*
 * Plays through two troubles with the saved world, a database emptied after a backup and a full
 * disk, and checks what the player reads and whether the city can still be reached. Both tests
 * drive the game and its server through one PlayRig, which is made anew for each test and disposed
 * after it. In the first, the backup has to come before the damage, and the server has to be dead
 * while its file is overwritten.
 */
using System.Globalization;
using Tarvenor.Frame.Logins;
using Tarvenor.Server.Tests.Core;

namespace Tarvenor.Play.Tests;

/// <summary>Tests the messages for a damaged or unwritable world.</summary>
public sealed class SavedWorldTests : IDisposable
{
    const string RESTORED = "World restored";

    readonly PlayRig _play = new();

    public void Dispose() => _play.Dispose();

    [Fact]
    public void A_restore_is_told_once_in_the_own_city()
    {
        _play.PlayUntilCity();
        string account = _play.Get<LoginModel>().UserName;
        _play.Change(world => world.BackUp());
        // The day expected in the message comes from the world's own last time, read right after
        // the backup and turned into local time.
        var saved = DateTimeOffset.FromUnixTimeSeconds(_play.Ask(world => world.Meta.LastTime)).LocalDateTime;
        _play.Reload();                         // logs in with a token that the backup does not contain
        _play.RestartGame();
        _play.KillServer();
        // With an empty database file, the account compared below can only come back from the
        // backup.
        File.WriteAllText(Path.Combine(_play.Folder, "world", "world.db"), "");
        _play.RestartServer();

        _play.PlayUntilCity();
        _play.Until(() => _play.Sees(RESTORED), "told of the restore");
        Assert.Equal(account, _play.Get<LoginModel>().UserName);
        string day = saved.ToString("MMMM d, yyyy", CultureInfo.InvariantCulture);
        Assert.Contains(_play.Rig.VisibleTexts(), text => text.Contains(day, StringComparison.Ordinal));
        _play.Click("OK");

        // The message was confirmed with OK, so another login must not bring it back. One second
        // of play gives a wrong one time to appear.
        _play.Reload();
        _play.Run(1);
        Assert.False(_play.Sees(RESTORED));
    }

    [Fact]
    public void A_full_disk_is_named_at_the_login_and_room_leads_into_the_city()
    {
        Wait(FullDisk.Begin(_play.Server));
        _play.Start();
        _play.Until(() => _play.Sees("The disk is full, so the game cannot save. Free some space, then try again."), "told of the full disk");
        Wait(FullDisk.End(_play.Server));
        _play.Click(PlayRig.RETRY);
        _play.PlayUntilCity();
        Assert.Single(_play.TakeServerFailures());
    }

    /// <summary>Blocks, so that the test stays on the game's thread.</summary>
    static void Wait(Task task) => task.GetAwaiter().GetResult();
}
