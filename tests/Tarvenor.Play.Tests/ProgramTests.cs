/*
 * Starts the built game as a process of its own and judges it by its exit code, its error output
 * and the files that it leaves. `FirstRun` supplies one finished run, which the tests only read.
 * The damage test copies that run's data into a temporary folder, notes the accounts, applies a
 * damage from `s_cases`, notes the world files and starts the program again. This order matters,
 * because the accounts may be unreadable after the damage, and the noted files must include the
 * damaged ones.
 */
using System.Text;
using Microsoft.Data.Sqlite;

namespace Tarvenor.Play.Tests;

/// <summary>Runs the built program in a separate process, with its own threads and the real clock.</summary>
public sealed class ProgramTests(FirstRun first) : IClassFixture<FirstRun>, IDisposable
{
    /// <summary>
    /// `RESTORED` is both an expected message and the switch that decides which checks on the world
    /// files apply.
    /// </summary>
    const string WORLD = "world/world.db", DEFINITIONS = ".StaticStartupData", RESTORED = "has been restored";

    /// <summary>A start takes several seconds, so independent errors share a test case. `WorldFileTests` contains more kinds of damage.</summary>
    static readonly Dictionary<string, (Action<ProgramTests> Damage, bool ReachesCity, string Message)> s_cases = new()
    {
        ["empty world, empty newest backup, newer token"] = (test =>
        {
            test.Write(WORLD, "");
            // The year in the name sorts this backup after the real one, so it counts as the
            // newest, while `Backup` still finds the older one.
            test.Write("world/world-29990101-000000.backup", "");
            // The older backup then knows no token, so the game has to get into its city although
            // the restored world does not recognise the one from before.
            Query(test.Backup, "UPDATE account SET data = json_set(data, '$.Tokens', json('[]'))");
        }, true, RESTORED),
        ["changed byte in a row, no device id"] = (test =>
        {
            // Both texts have the same length, so the database keeps its size and layout and only
            // the content of a row is wrong.
            test.Replace(WORLD, "\"Slot\":25", "\"Slot\":26");
            File.Delete(test.PathOf("TV.UUID"));
        }, true, RESTORED),
        ["null settings, changed definitions, cut secrets"] = (test =>
        {
            string settings = File.ReadAllText(test.PathOf("settings.json"));
            test.Write("settings.json", settings.Replace("}", ", \"Locale\": null, \"inputDNS\": null, \"Music\": null }", StringComparison.Ordinal));
            test.Replace(DEFINITIONS, "ITEM_GOLD_1000", "ITEM_GOLD_1001");
            test.Write("secrets.bin", "cut");
        }, true, "secrets.bin cannot be read"),
        ["world and backup damaged"] = (test =>
        {
            test.Write(WORLD, "rubbish");
            // `Backup` is already a full path, whereas `Write` expects a name within the data
            // folder.
            File.WriteAllText(test.Backup, "other rubbish");
        }, false, "no backup that can be opened"),
        ["world cannot be written"] = (test =>
        {
            // The lock file has to go first, because a directory cannot be created under the name
            // of an existing file.
            File.Delete(test.PathOf("world/world.lock"));
            Directory.CreateDirectory(test.PathOf("world/world.lock"));     // unlike permissions, this also affects the superuser
        }, false, "read-only"),
    };

    readonly string _folder = Directory.CreateTempSubdirectory("tarvenor-program-").FullName;

    public static TheoryData<string> Cases => [.. s_cases.Keys];

    /// <summary>
    /// The lowest name is the oldest backup, as the names contain the time. At least one backup
    /// must exist.
    /// </summary>
    string Backup => Directory.GetFiles(PathOf("world"), "*.backup").Min()!;

    public void Dispose() => Directory.Delete(_folder, recursive: true);

    [Fact]
    public void First_start_ends_in_the_city_whatever_lies_in_the_current_folder_and_behind_a_proxy()
    {
        Assert.True(first.Run.ExitCode == 0, first.Run.Told);
        // Each line has to be a timing such as "  1.25 s  word", so any other output on this
        // stream fails the test.
        Assert.All(first.Run.Told.Split('\n'), step => Assert.Matches(@"^ *\d+\.\d\d s  \w", step));      // there are no warnings between these lines
        Assert.EndsWith("city stands", first.Run.Told);
    }

    [Fact]
    public void The_data_folder_is_the_users_alone()
    {
        // The runtime's own profile is written, too, but contains no data of the player.
        var entries = Directory.GetFileSystemEntries(first.Data, "*", SearchOption.AllDirectories).Where(path => !path.EndsWith("start.profile"));
        Assert.DoesNotContain(entries.Append(first.Data), SafeFile.IsOpenToOthers);
    }

    [Theory]
    [InlineData("--data", "")]
    [InlineData("--pace", "21")]
    [InlineData("--quality", "3")]
    public async Task Values_that_the_help_does_not_offer_are_refused(string option, string value)
    {
        // The option comes after the ones that `ProgramRun.In` passes itself, so `--data` appears
        // twice in the first case. Refused options end with code 2, unlike the code 1 of a start
        // that fails on its data.
        var run = await ProgramRun.In(_folder, option, value);
        Assert.Equal((2, 1), (run.ExitCode, run.Told.Split('\n').Length));
    }

    [Theory]
    [MemberData(nameof(Cases))]
    public async Task Damaged_files_end_in_the_own_city_or_in_a_clear_message(string name)
    {
        var (damage, reachesCity, message) = s_cases[name];
        CopyFirstRun();
        string accounts = Accounts();
        damage(this);
        var before = WorldFiles();

        var run = await ProgramRun.In(_folder);

        Assert.True(run.ExitCode == (reachesCity ? 0 : 1), run.Told);
        Assert.Contains(message, run.Told);
        // The first argument is the superset: each content that lay in the folder after the damage
        // must still be there, under whatever name. Damaged worlds are therefore kept, not
        // overwritten.
        if (message == RESTORED || !reachesCity) Assert.Subset(WorldFiles(), before);
        else Assert.DoesNotContain(RESTORED, run.Told);
        if (!reachesCity)
        {
            Assert.DoesNotContain("Exception", run.Told);
            return;
        }
        // The same user names show that the player is back in the old world and not in a newly
        // created one.
        Assert.Equal(accounts, Accounts());
        // The definitions contain the chat's port, which is different while other servers are running.
        Assert.Equal(new FileInfo(Path.Combine(first.Data, DEFINITIONS)).Length, new FileInfo(PathOf(DEFINITIONS)).Length);
        Assert.False(SafeFile.IsOpenToOthers(PathOf("world")));
    }

    void CopyFirstRun()
    {
        // Creates the data folder along with `world`, since `File.Copy` does not create
        // directories.
        Directory.CreateDirectory(PathOf("world"));
        foreach (string file in Directory.GetFiles(first.Data, "*", SearchOption.AllDirectories))
            File.Copy(file, PathOf(Path.GetRelativePath(first.Data, file)));
    }

    string PathOf(string file) => Path.Combine(_folder, ProgramRun.DATA, file);

    void Write(string file, string text) => File.WriteAllText(PathOf(file), text);

    void Replace(string file, string old, string changed)
    {
        // Latin-1 maps each byte to the character of the same value and back, so binary files
        // survive the replacement unchanged elsewhere.
        string bytes = Encoding.Latin1.GetString(File.ReadAllBytes(PathOf(file)));
        // Without this check, a text that no longer occurs would leave the file undamaged and the
        // case would test nothing.
        Assert.Contains(old, bytes, StringComparison.Ordinal);
        File.WriteAllBytes(PathOf(file), Encoding.Latin1.GetBytes(bytes.Replace(old, changed, StringComparison.Ordinal)));
    }

    /// <summary>Returns the contents of the files, regardless of their names.</summary>
    HashSet<string> WorldFiles() => [.. Directory.GetFiles(PathOf("world")).Select(file => Convert.ToBase64String(File.ReadAllBytes(file)))];

    string Accounts() => (string)Query(PathOf(WORLD), "SELECT group_concat(data ->> 'UserName') FROM account")!;

    static object? Query(string file, string sql)
    {
        // Without pooling, the file is closed on disposal. A pooled connection would keep it open
        // while the program starts or the folder is deleted.
        using var connection = new SqliteConnection($"Data Source={file};Pooling=False");
        connection.Open();
        using var command = connection.CreateCommand();
        command.CommandText = sql;
        return command.ExecuteScalar();
    }
}
