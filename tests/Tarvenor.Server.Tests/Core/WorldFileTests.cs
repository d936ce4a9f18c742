/*
 * Starts real servers on a temporary data folder, spoils, removes or edits the world file between
 * runs, and checks what the next start makes of it. IsStranger is the usual probe: a device is
 * known only if the world that was loaded already had its account, so the answer tells which copy
 * is in use. The probe also changes things, as it advances the shared clock, leaves the device in
 * the world and, by stopping the server, makes a backup. The number and order of the calls
 * therefore decide what each backup holds.
 */
using System.Globalization;
using System.Text;
using Tarvenor.Server.Core;
using Tarvenor.Server.Core.Clocks;
using Tarvenor.Server.Core.Storage;
using Tarvenor.Server.Services.Accounts;

namespace Tarvenor.Server.Tests.Core;

/// <summary>Tests how the server handles a damaged, missing or locked world file.</summary>
public sealed class WorldFileTests : IDisposable
{
    /// <summary>
    /// xUnit creates a new instance for each test, so no two tests share a folder or a clock. The
    /// clock outlives the servers within a test, which lets time go on across restarts.
    /// </summary>
    readonly string _folder = Directory.CreateTempSubdirectory("tarvenor-file-").FullName;
    readonly ManualClock _clock = new(1_800_000_000);

    string Main => Path.Combine(_folder, "world.db");
    /// <summary>Oldest first.</summary>
    string[] Backups => [.. Directory.GetFiles(_folder, "*.backup").Order(StringComparer.Ordinal)];

    /// <summary>
    /// Servers have to be stopped before this runs, because Windows refuses to delete a file that
    /// is still open.
    /// </summary>
    public void Dispose() => Directory.Delete(_folder, recursive: true);

    Task<LocalServer> Start() => LocalServer.StartAsync(new() { DataFolder = _folder, Port = 0, Clock = _clock });

    /// <summary>Starts and stops the server. Returns true if it did not know the device.</summary>
    async Task<bool> IsStranger(string device, int minutesLater = 60)
    {
        // The clock counts seconds, so the default of 60 minutes advances it by 3600. The clock
        // moves before the start, so each run happens at a later time than the one before.
        _clock.Advance(60 * minutesLater);
        var server = await Start();
        using var player = new PlainPlayer(server.Url, device);
        bool isNew = (await player.DirectPlay()).GetProperty("firstLogin").GetBoolean();
        await server.StopAsync();
        return isNew;
    }

    /// <summary>Returns one character per byte.</summary>
    static string Contents(string file)
    {
        // Latin-1 maps each byte to the character with the same number, so text can be searched
        // and written back without loss. The last argument turns off the detection of byte order
        // marks, which would swallow leading bytes. Sharing for reading and writing is needed to
        // read the log while a server has it open.
        using var reader = new StreamReader(new FileStream(file, FileMode.Open, FileAccess.Read, FileShare.ReadWrite), Encoding.Latin1, false);
        return reader.ReadToEnd();
    }

    static void Damage(string file, string kind)
    {
        string bytes = Contents(file);
        File.Delete(file);
        if (kind == "missing") return;
        // The replacements keep the length, so all other bytes of the database stay where they
        // were. "other value" even leaves valid JSON behind, so neither the layout of the file nor
        // a JSON parser can give that damage away.
        File.WriteAllBytes(file, Encoding.Latin1.GetBytes(kind switch
        {
            "empty" => "",
            "rubbish" => new('x', 5000),
            "cut" => bytes[..(bytes.Length / 2)],
            "broken JSON" => bytes.Replace("\"Slot\":25", "\"Slot\";25", StringComparison.Ordinal),
            "other value" => bytes.Replace("\"Slot\":25", "\"Slot\":26", StringComparison.Ordinal),
            _ => bytes.Replace("data TEXT", "date TEXT", StringComparison.Ordinal),
        }));
    }

    [Theory]
    [InlineData("missing")]
    [InlineData("empty")]
    [InlineData("rubbish")]
    [InlineData("cut")]
    [InlineData("broken JSON")]
    [InlineData("other value")]
    [InlineData("other column")]
    public async Task A_damaged_file_is_put_aside_and_the_newest_backup_that_loads_takes_its_place(string damage)
    {
        // After four runs the three backups hold devices 0 to 1, 0 to 2 and 0 to 3. With the
        // newest one spoiled, the middle one has to be loaded, which is why device-2 is known
        // below and device-3 is not.
        for (int i = 0; i < 4; i++) Assert.True(await IsStranger($"device-{i}"));
        Assert.Equal(3, Backups.Length);
        Damage(Backups[^1], damage);
        Damage(Main, damage);
        // Read before the next start, which moves these files away. For "missing" the list is
        // empty: the main file is gone, and with two backups left Skip(2) finds none.
        string[] damaged = [.. new[] { Main }.Concat(Backups.Skip(2)).Where(File.Exists).Select(Contents)];

        Assert.False(await IsStranger("device-2"));
        Assert.True(await IsStranger("device-3"));
        Assert.All(damaged, bytes => Assert.Contains(bytes, Directory.GetFiles(_folder, "*.damaged-*").Select(Contents)));
    }

    [Theory]
    [InlineData("empty")]
    [InlineData("broken JSON")]
    public async Task The_log_of_a_crashed_server_is_put_aside_with_its_damaged_file(string damage)
    {
        await IsStranger("device");
        string log;
        await using (var server = await Start())
        {
            await server.Run(world => world.NextId());
            // The log has to be copied while the server runs, because SQLite normally writes it
            // back into the main file and deletes it when the last connection closes. Putting both
            // copies back after the shutdown gives the folder the look of a crash.
            log = Contents(Main + "-wal");
            File.Copy(Main, Main + "-before");
        }
        File.Move(Main + "-before", Main, overwrite: true);
        File.WriteAllBytes(Main + "-wal", Encoding.Latin1.GetBytes(log));
        Damage(Main, damage);

        await using (var server = await Start()) Assert.NotNull(server.RestoreNotice);
        // Without this check, the comparison below could pass with a log that had nothing in it.
        Assert.NotEmpty(log);
        Assert.Equal(log, Contents(Directory.GetFiles(_folder, "*.damaged-*-wal").Single()));
    }

    [Fact]
    public async Task After_a_restore_only_the_own_device_gets_in_without_a_token_and_only_until_its_login()
    {
        await IsStranger("own");
        File.Delete(Main);
        await using var server = await Start();
        using var player = new PlainPlayer(server.Url, "own");
        string name = await server.Run(world => world.Table<AccountRow>().All.Single(account => account.Device == "own").UserName);

        // The order matters: the own device is let in until LogIn has run, so the second device is
        // tried before that. The requests carry a name and a password but no token, which leaves
        // the device as the only difference between them.
        Assert.False(await GetsIn("other"));
        Assert.True(await GetsIn("own"));
        await player.LogIn();
        Assert.False(await GetsIn("own"));

        async Task<bool> GetsIn(string device)
        {
            using var http = new HttpClient();
            var request = new StringContent($$"""{"name":"{{name}}","password":"newer"}""");
            return (await http.PostAsync($"{server.MasterUrl}/play?deviceId={device}", request)).IsSuccessStatusCode;
        }
    }

    [Fact]
    public async Task A_backup_that_fails_its_check_is_logged_and_pushes_no_good_one_out()
    {
        for (int i = 0; i < 3; i++) await IsStranger("device");
        string[] backups = Backups;
        _clock.Advance(60);
        var server = await Start();
        var failures = new List<Exception>();
        server.Failed += failures.Add;
        await server.Run(world =>
        {
            // The wrong checksum goes straight into the running world, so it is the backup made by
            // StopAsync that meets it.
            world.Database.Run("UPDATE player SET checksum = 1");
            return true;
        });
        await server.StopAsync();

        Assert.Contains("No backup was made", Assert.Single(failures).Message, StringComparison.Ordinal);
        // Lists the whole folder, so a half-made backup or a file put aside would fail the test
        // too. The three older backups must all still be there, although a good fourth one would
        // have pushed the first out.
        Assert.Equal([.. backups, Main, Path.Combine(_folder, "world.lock")], Directory.GetFiles(_folder).Order(StringComparer.Ordinal));
    }

    [Fact]
    public async Task Quick_restarts_push_no_older_backup_out()
    {
        await IsStranger("device");
        string before = Assert.Single(Backups);
        for (int i = 0; i < 4; i++) await IsStranger("device", minutesLater: 1);
        // Five runs end with three backups, and the oldest is still the one from before the quick
        // restarts. The ones that had to go are therefore among those made a minute apart.
        Assert.Equal((3, before), (Backups.Length, Backups[0]));
    }

    [Fact]
    public async Task A_row_that_was_edited_with_SQL_is_no_damage()
    {
        await IsStranger("device");
        // The edit is made while no server has the world open. The backup still says "device", so
        // "edited" can only be known if the main file itself was loaded and not replaced.
        using (var file = new WorldDatabase(Main)) file.Run("UPDATE account SET data = replace(data, '\"device\"', '\"edited\"')");
        Assert.False(await IsStranger("edited"));
    }

    [Fact]
    public async Task A_second_server_keeps_out_of_a_world_that_runs_and_says_so_in_the_language_of_the_system()
    {
        // The culture flows along with asynchronous calls, so the refused start sees it. The
        // change ends with this async method and does not reach other tests.
        CultureInfo.CurrentUICulture = new("de-DE");
        await using (await Start())
        {
            var refusal = await Assert.ThrowsAsync<StorageException>(Start);
            Assert.Contains("Läuft das Spiel bereits?", refusal.Message, StringComparison.Ordinal);
        }
        Assert.True(await IsStranger("device"));
    }

    [Fact]
    public async Task Time_goes_on_while_the_game_is_closed_although_the_computers_date_was_ahead_once()
    {
        const int HOUR = 3600, YEAR = 365 * 24 * HOUR;
        var today = new DateTime(2030, 1, 1, 0, 0, 0, DateTimeKind.Utc);
        // The visits run from left to right on the same folder, each with a machine time that
        // stands still. The first leaves a world one year ahead. When the date is corrected, the
        // world must neither go back nor jump, and five hours later it must have moved on by about
        // five hours. After 20 years the machine has overtaken the world, which then gains 20 - 1
        // = 19 years.
        long wrong = await Visit(YEAR), corrected = await Visit(0), later = await Visit(5 * HOUR), decadesLater = await Visit(20 * YEAR);
        Assert.InRange(corrected - wrong, 0, HOUR);
        Assert.InRange(later - corrected, 5 * HOUR, 6 * HOUR);
        Assert.InRange(decadesLater - corrected, 19 * YEAR, 19 * YEAR + HOUR);          // the date is right again

        async Task<long> Visit(int seconds)
        {
            var clock = new SystemClock(() => today.AddSeconds(seconds));
            await using var server = await LocalServer.StartAsync(new() { DataFolder = _folder, Port = 0, Clock = clock });
            return await server.Run(world => world.Now);
        }
    }

    /// <summary>With a second source of time, clients would notice differences and reload their state again and again.</summary>
    [Fact]
    public void Only_the_clock_reads_the_time_of_the_machine()
    {
        // Climbs from the output folder of the tests to the folder with the solution, because the
        // test reads source files and not the compiled server.
        string root = AppContext.BaseDirectory;
        while (!File.Exists(Path.Combine(root, "Tarvenor.slnx"))) root = Path.GetDirectoryName(root)!;
        var readers = Directory.EnumerateFiles(Path.Combine(root, "src", "Tarvenor.Server"), "*.cs", SearchOption.AllDirectories)
            .Where(file => System.Text.RegularExpressions.Regex.IsMatch(File.ReadAllText(file), @"DateTime(Offset)?\.(UtcNow|Now|Today)"));
        // The search is on plain text, so a mention in a source comment counts as well. The test
        // also fails if SystemClock.cs itself stops matching.
        Assert.Equal(["SystemClock.cs"], readers.Select(Path.GetFileName));
    }
}
