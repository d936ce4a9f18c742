/*
 * Logs a warning and an exception after a logout and a second login, then reads the log file from
 * the device's data folder. The text must name the current world, hold the warning on just one
 * line and not contain the player's user name.
 */
using Tarvenor.Frame;
using Tarvenor.Frame.Logouts;
using Tarvenor.Frame.Prefs;
using Tarvenor.Frame.WorldSelection;
using Tarvenor.Injection;
using Tarvenor.Services.Logging;
using Tarvenor.Services.Logging.Native;
using Tarvenor.Services.Modules;
using Tarvenor.Services.Trackers;

namespace Tarvenor.Play.Tests;

public sealed class LogTests
{
    [Fact]
    public void After_a_second_login_a_fault_is_written_with_its_world_and_what_was_logged()
    {
        using var play = new PlayRig();
        play.PlayUntilCity();
        var first = Context.Root;
        play.Get<LogoutPlayerSignal>().Dispatch();
        // The old root can still be there just after the logout, so a different one that is not
        // null is awaited, together with the orbit scene.
        play.Until(() => Context.Root != null && Context.Root != first && play.Application.CurrentSceneName == GameConfig.SCENE_ORBIT, "came back");
        Assert.True(ModularityService.Instance.Get<CoreLoggerModule>().Bridge.Exists());

        Logger.Warning(this, "the well is dry", Logger.FilterGroup.City);
        Logger.Exception(this, "Drawing water", new InvalidOperationException("No rope"));
        // RemoveAll counts the recorded exception and also takes it out of the rig's errors, as it
        // was caused on purpose.
        Assert.Equal(1, play.Rig.Errors.RemoveAll(e => e is RecordedException));
        string written = File.ReadAllText(Path.Combine(Device.DataFolder, ErrorLog.FileName));
        Assert.Contains($"[World: {play.Get<CurrentWorldModel>().ServerInfo.worldId}]", written);
        // Single fails on two matches as well as on none, so a logger that was hooked up twice by
        // the second login would be noticed.
        Assert.Single(written.Split('\n'), line => line.EndsWith(" [Tarvenor][City] the well is dry"));
        Assert.DoesNotContain(play.Get<ITvPlayerPrefs>().UserName, written);
    }
}
