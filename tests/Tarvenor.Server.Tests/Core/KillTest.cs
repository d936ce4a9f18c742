/*
 * Starts the server as a separate process and kills it amid many upgrades. A second server then
 * opens the same folder, and each player who got an answer must find the work there. Players
 * without an answer are left out, since nothing was promised to them.
 */
using System.Diagnostics;
using Tarvenor.Server.Core;

namespace Tarvenor.Server.Tests.Core;

/// <summary>Kills the server's process while many players are building.</summary>
public sealed class KillTest : IDisposable
{
    const int PLAYERS = 60, FARM = 25;

    readonly string _folder = Directory.CreateTempSubdirectory("tarvenor-kill-").FullName;

    [Fact]
    public async Task What_was_answered_is_there_after_the_restart()
    {
        string[] built;
        using (var process = Process.Start(
            new ProcessStartInfo("dotnet", [typeof(LocalServer).Assembly.Location, "--data", _folder, "--port", "0"]) { RedirectStandardOutput = true })!)
        {
            try
            {
                // Port 0 lets the system choose, so the address must be read from the last word of
                // the first line. The part after its last slash is cut off.
                string address = (await process.StandardOutput.ReadLineAsync())!.Split(' ')[^1];
                built = await BuildUntilDeath(address[..address.LastIndexOf('/')], process);
            }
            finally
            {
                process.Kill();     // also after a failure of the test
            }
        }

        await using var server = await LocalServer.StartAsync(new() { DataFolder = _folder, Port = 0 });
        Assert.NotEmpty(built);
        foreach (string device in built)
        {
            using var player = new PlainPlayer(server.Url, device);
            await player.LogIn();
            var farm = (await player.Ask<Resp.DynamicStartupData>("load/current")).building.Single(b => b.slotId == FARM);
            // Depending on the time that has passed, the upgrade is either finished or still
            // running. Both prove that it was saved.
            Assert.True(farm.level == 2 || farm.levelChange != null, $"the work of {device} is lost");
        }
    }

    /// <summary>Returns the device ids of all players who have received a response.</summary>
    static async Task<string[]> BuildUntilDeath(string url, Process process)
    {
        var players = Enumerable.Range(0, PLAYERS).Select(i => new PlainPlayer(url, $"device-{i}")).ToList();
        // Logins come first, so that only upgrades are under way when the process dies.
        foreach (var player in players) await player.LogIn();
        int answers = 0;
        var work = players.Select(async player =>
        {
            try
            {
                if (await player.Ask("buildings/upgrade", new Req.Building { slotId = FARM }) is not Resp.Building) return null;
                // Answers arrive on several threads, so the count is atomic. Exactly one player
                // sees the value 30 and kills the process while the rest are still waiting.
                if (Interlocked.Increment(ref answers) == PLAYERS / 2) process.Kill();
                return player.Device;
            }
            catch (HttpRequestException)
            {
                return null;
            }
        }).ToList();
        string[] built = [.. (await Task.WhenAll(work)).OfType<string>()];
        // The dead process must have released the folder before the caller opens it again.
        await process.WaitForExitAsync();
        players.ForEach(p => p.Dispose());
        return built;
    }

    public void Dispose() => Directory.Delete(_folder, recursive: true);
}
