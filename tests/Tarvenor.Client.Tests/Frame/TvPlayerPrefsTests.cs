/*
 * Checks what the player's stored preferences return on a first start, for missing or unreadable
 * values, and after being set. Some values go to the plain settings and others to the secure
 * store, and several tests write to a store directly to imitate what an earlier run has left.
 */
using Tarvenor.Engine.Testing;
using Tarvenor.Frame.Prefs;

namespace Tarvenor.Client.Tests.Frame;

public sealed class TvPlayerPrefsTests : IDisposable
{
    readonly TestRig _rig = new();

    public void Dispose() => _rig.Dispose();

    [Fact]
    public void First_start_clears_what_an_unknown_version_left_and_later_ones_keep_it()
    {
        SecureStore.Save("UserName", "left over");
        // The first construction wipes the left-over name. The second one below finds the traces
        // of the first and keeps what was saved.
        var prefs = new TvPlayerPrefs();
        Assert.Equal("", prefs.UserName);
        prefs.UserName = "reed";
        Assert.Equal("reed", new TvPlayerPrefs().FinalUserName);
    }

    [Fact]
    public void Missing_values_have_their_own_defaults()
    {
        var prefs = new TvPlayerPrefs();
        Assert.True(prefs.TaskListIsCollapsed);
        Assert.False(prefs.AlreadyRated);
        Assert.Equal(long.MaxValue, prefs.PausedServerTime);
        Settings.SetText("alreadyRated", "2");
        Settings.SetText("hasVisitedAllianceScreen", "2");
        Settings.SetText("CityLoadCounter", "many");
        // The same text "2" counts as false for one flag and true for the other, so the two are
        // read by different rules. A number that cannot be read becomes 0.
        Assert.Equal((false, true, 0), (prefs.AlreadyRated, prefs.HasVisitedAllianceScreen, prefs.CityLoadCounter));
    }

    [Fact]
    public void Secrets_never_stand_in_the_plain_settings()
    {
        var prefs = new TvPlayerPrefs { UserName = "reed", EncodedPassword = "token-1", Password = "river", Market = "xa", HostName = "localhost" };
        prefs.Save();
        string plain = File.ReadAllText(Path.Combine(Device.DataFolder, "settings.json"));
        // Finding the host name proves that the file was written; without it the checks for
        // absence would pass on an empty file.
        Assert.Contains("localhost", plain);
        foreach (string secret in new[] { "reed", "token-1", "river", "xa" }) Assert.DoesNotContain(secret, plain);
    }

    [Fact]
    public void Shop_day_is_the_same_local_day()
    {
        // Half past eleven at night exposes a detour through universal time: five hours west of
        // it, the day would come back as the next one.
        var evening = new DateTime(2026, 7, 3, 23, 30, 0, DateTimeKind.Local);
        Assert.Equal(evening.Date, new TvPlayerPrefs { LastShopOfferDay = evening }.LastShopOfferDay);
    }

    [Fact]
    public void Tier_lists_are_remembered_one_by_one()
    {
        var prefs = new TvPlayerPrefs();
        prefs.SetMarchSetupTierListCollapsed(1, true);
        prefs.SetMarchSetupTierListCollapsed(3, true);
        // Opening list 1 again must leave list 3 collapsed.
        prefs.SetMarchSetupTierListCollapsed(1, false);
        Assert.Equal((false, true), (prefs.IsMarchSetupTierListCollapsed(1), prefs.IsMarchSetupTierListCollapsed(3)));
    }
}
