/*
 * Checks what the engine stores in Device.DataFolder and which addresses it passes on to the
 * browser. Calling Forget between saving and loading makes the next read come from disk, as it
 * would in a new run. The browser is replaced by a delegate that records the addresses.
 */
namespace Tarvenor.Engine.Tests.Storage;

public sealed class StorageTests : RigTest
{
    static string[] Files(string pattern) => Directory.Exists(Device.DataFolder) ? Directory.GetFiles(Device.DataFolder, pattern) : [];

    [Fact]
    public void Settings_come_back_in_the_next_run()
    {
        Settings.SetText("name", "Ωmega \"x\"");
        Settings.SetFloat("volume", 0.1f);
        Settings.Save();
        Settings.Forget();
        Assert.Equal("Ωmega \"x\"", Settings.GetText("name", ""));
        Assert.Equal(0.1f, Settings.GetFloat("volume", 1));
        // The stored text is not a number, so the fallback of 2 comes back instead of an
        // exception.
        Assert.Equal(2, Settings.GetFloat("name", 2));
    }

    [Fact]
    public void Broken_settings_are_kept_beside_the_new_ones()
    {
        // WriteAllText creates no folders, so the data folder has to exist first.
        Directory.CreateDirectory(Device.DataFolder);
        File.WriteAllText(Path.Combine(Device.DataFolder, "settings.json"), "{ \"a\": ");
        Assert.False(Settings.Has("a"));
        Settings.SetText("b", "1");
        Settings.Save();
        // The broken content must survive unchanged under another name, since the player may still
        // want to rescue it after Save has written new settings.
        Assert.Equal("{ \"a\": ", File.ReadAllText(Assert.Single(Files("*.unreadable-*"))));
        Assert.Single(Rig.Errors);
        Rig.Errors.Clear();
    }

    [Fact]
    public void Secrets_are_unreadable_on_disk_and_open_to_their_owner_alone()
    {
        Assert.True(SecureStore.Save("password", "river-reed"));
        SecureStore.Save("empty", "");
        SecureStore.Forget();
        Assert.Equal("river-reed", SecureStore.Load("password"));
        // Saving an empty secret leaves no entry behind.
        Assert.False(SecureStore.Contains("empty"));
        foreach (string file in Files("secrets.*"))
        {
            Assert.DoesNotContain("river-reed", File.ReadAllText(file));
            // GetUnixFileMode is not supported on Windows. Elsewhere the exact comparison also
            // rules out rights for the group and for others.
            if (!OperatingSystem.IsWindows()) Assert.Equal(UnixFileMode.UserRead | UnixFileMode.UserWrite, File.GetUnixFileMode(file));
        }
    }

    [Theory]
    [InlineData("https://example.org/a?b=c d", true)]
    [InlineData("http://example.org", true)]
    [InlineData("file:///etc/passwd", false)]
    [InlineData("/help", false)]
    [InlineData("h", false)]
    [InlineData("javascript:alert(1)", false)]
    [InlineData("", false)]
    public void Only_whole_web_addresses_reach_the_browser(string address, bool opens)
    {
        var opened = new List<Uri>();
        // The delegate reports success for whatever it gets, so a false from OpenWeb can come only
        // from its own check of the address.
        Device.Opener = uri =>
        {
            opened.Add(uri);
            return true;
        };
        Assert.Equal(opens, Device.OpenWeb(address));
        Assert.Equal(opens ? 1 : 0, opened.Count);
    }
}
