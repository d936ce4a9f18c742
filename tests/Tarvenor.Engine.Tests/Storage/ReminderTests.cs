/*
 * Exercises the static Reminders store against a temporary folder that the constructor phase
 * creates and Dispose deletes. A new TestRig on the same folder plays the next start of the
 * program, so what it finds has come through the file and not from memory. The clock is
 * TestRig.DeviceTime, which SetTime puts at a number of seconds after s_start, so no test waits
 * for real time. Initialize hands over what fell due before the start, while Update raises
 * Received for what falls due during the run.
 */
using Tarvenor.Engine.Testing;

namespace Tarvenor.Engine.Tests.Storage;

/// <summary>Tests that reminders are kept between runs, even if their file is damaged.</summary>
public sealed class ReminderTests : IDisposable
{
    static readonly DateTimeOffset s_start = new(2026, 6, 1, 12, 0, 0, TimeSpan.Zero);

    readonly string _folder = Directory.CreateTempSubdirectory("tarvenor-reminders-").FullName;

    string FilePath => Path.Combine(_folder, "reminders.json");

    public void Dispose() => Directory.Delete(_folder, recursive: true);

    static void SetTime(int seconds) => TestRig.DeviceTime = s_start.AddSeconds(seconds);
    static void Schedule(int id, int seconds, string title) => Reminders.Schedule(new(id, s_start.AddSeconds(seconds), title, "<text>", []));

    [Fact]
    public void The_latest_of_each_id_is_returned_at_the_next_start_once_it_is_due()
    {
        using (new TestRig(dataFolder: _folder))
        {
            SetTime(0);
            Assert.Empty(Reminders.Initialize());
            Schedule(1, 60, "old");
            Schedule(1, 90, "new");
            Schedule(2, 30, "earlier");
            Schedule(3, 30, "cancelled");
            Schedule(4, 1000, "later");
            Reminders.Cancel(3);
        }
        // At second 100, id 2 (due at 30) and the second version of id 1 (due at 90) are due, in
        // the order of their times. Id 4 waits until 1000. The second start expects nothing, so
        // what has been returned once must also leave the file.
        for (int start = 0; start < 2; start++)
        {
            using var rig = new TestRig(dataFolder: _folder);
            SetTime(100);
            Assert.Equal(start == 0 ? ["earlier", "new"] : [], Reminders.Initialize().Select(reminder => reminder.Title));
        }
    }

    [Theory]
    [InlineData("[{")]
    [InlineData("[{\"Id\":1}]")]
    [InlineData("[{\"Id\":1,\"DueAt\":\"2026-01-01T00:00:00Z\",\"Title\":null,\"Text\":\"\",\"UserData\":{}}]")]
    public void A_damaged_file_is_kept_aside_and_replaced(string content)
    {
        // The contents fail at different depths: JSON that breaks off, an entry with nothing but
        // its Id, and one with a null Title.
        File.WriteAllText(FilePath, content);
        using (var rig = new TestRig(dataFolder: _folder))
        {
            Assert.Empty(Reminders.Initialize());
            Assert.IsType<InvalidDataException>(Assert.Single(rig.Errors));
            rig.Errors.Clear();
            Schedule(1, 60, "new");
        }
        Assert.Equal(content, File.ReadAllText(Assert.Single(Directory.GetFiles(_folder, "*.unreadable-*"))));
        Assert.Contains("new", File.ReadAllText(FilePath));
    }

    [Theory]
    [InlineData(true, true, 0)]         // the game has the focus
    [InlineData(false, true, 1)]
    [InlineData(false, false, 0)]       // notifications are disabled
    public void Due_reminders_appear_on_the_desktop_while_another_window_has_the_focus(bool hasFocus, bool wanted, int shown)
    {
        using var rig = new TestRig(dataFolder: _folder);
        SetTime(0);
        Reminders.Initialize();
        Schedule(1, 10, "due");
        var told = new List<string>();
        Reminders.Received += due => told.AddRange(due.Select(reminder => reminder.Title));
        Reminders.Clicked += reminder => told.Add($"clicked {reminder.Title}");
        TestRig.WindowHasFocus = hasFocus;
        SetTime(9);
        Reminders.Update(wanted);
        Assert.Empty(told);
        SetTime(10);
        Reminders.Update(wanted);
        // The repeated call at the same second would add a second "due" if a reminder were not
        // dropped once it is told.
        Reminders.Update(wanted);
        Assert.Equal(shown, rig.DesktopNotifications.Count);
        foreach (var notification in rig.DesktopNotifications) notification.Click();
        // Received is raised in all three cases. The focus and the wanted flag decide just the
        // desktop notification, and with it whether there is anything to click.
        Assert.Equal(shown == 1 ? ["due", "clicked due"] : ["due"], told);
    }

    /// <summary>
    /// The "--" ends the options, so a title that looks like one is taken as text. The body is
    /// escaped for markup, while $(x) stays as it is because an argument list goes through no
    /// shell.
    /// </summary>
    [Fact]
    public void Texts_are_arguments_without_markup() =>
        Assert.Equal(["--", "--title", "&lt;b&gt; &amp; $(x)"], Desktop.Command("--title", "<b> & $(x)", clickable: true).ArgumentList.TakeLast(3));
}
