/*
 * Starts a server inside the test process and runs the built program against it as a separate
 * process, with the address given by --server. The tests hook into the server's requests through
 * Disturb, once to record the host names used and once to start a second program at a known
 * moment. Worlds and player folders lie in one temporary folder, which is deleted after each test.
 */
using System.Collections.Concurrent;
using Tarvenor.Server.Core;
using Tarvenor.Server.Services.Accounts;

namespace Tarvenor.Play.Tests;

/// <summary>Runs the built program against a server that another process has started.</summary>
public sealed class SharedServerTests : IDisposable
{
    readonly string _folder = Directory.CreateTempSubdirectory("tarvenor-shared-").FullName;

    public void Dispose() => Directory.Delete(_folder, recursive: true);

    [Fact]
    public async Task Two_players_enter_one_world_each_by_the_address_that_they_were_given()
    {
        // Only Linux has a second loopback address by default, which is used in place of a network address.
        string? listen = OperatingSystem.IsLinux() ? "127.0.0.2" : null;
        // Port 0 lets the system choose a free port, which is read back from the server for the
        // address.
        await using var server = await LocalServer.StartAsync(new() { DataFolder = Path.Combine(_folder, "world"), Port = 0, Listen = listen });
        // Requests may be handled on several threads at once, hence the concurrent collection.
        var hosts = new ConcurrentBag<string>();
        server.Disturb = http =>
        {
            if (http.Request.Path == "/load/current") hosts.Add(http.Request.Host.Host);
            return Task.FromResult(false);
        };

        foreach (var (player, host) in new[] { ("first", "localhost"), ("second", listen ?? "localhost") })
        {
            string home = Directory.CreateDirectory(Path.Combine(_folder, player)).FullName;
            // Forgets the hosts of the player before, or the check of the second player would also
            // see the first one's.
            hosts.Clear();
            var run = await ProgramRun.In(home, "--server", $"http://{host}:{server.Port}");
            Assert.True(run.ExitCode == 0, run.Told);
            // The path may be requested more than once, but always by the host that this player
            // was given. No database in the player's own folder means that no world of his own was
            // made there.
            Assert.Equal([host], hosts.Distinct());
            Assert.Empty(Directory.GetFiles(home, "world.db", SearchOption.AllDirectories));
        }
        Assert.Equal(2, await server.Run(world => world.Table<AccountRow>().All.Count()));
    }

    [Fact]
    public async Task A_second_start_with_the_same_data_folder_ends_with_a_message_and_leaves_the_first_game_alone()
    {
        await using var server = await LocalServer.StartAsync(new() { DataFolder = Path.Combine(_folder, "world"), Port = 0 });
        string[] options = ["--server", $"http://localhost:{server.Port}"];
        ProgramRun? second = null;
        bool isSecondStart = false;
        server.Disturb = async http =>
        {
            // The first program is still waiting for this answer, so it is surely running while
            // the second one starts and ends. The flag is set before the await, so a later request
            // for the same path cannot start a third program.
            if (http.Request.Path != "/load/current" || isSecondStart) return false;
            isSecondStart = true;
            second = await ProgramRun.In(_folder, options);
            return false;
        };

        var first = await ProgramRun.In(_folder, options);

        Assert.True(first.ExitCode == 0, first.Told);
        // The second run was awaited inside a request of the first, so its result is there once
        // the first has ended.
        Assert.Equal(1, second!.ExitCode);
        Assert.EndsWith("Is the game already running?", second.Told);
    }
}
