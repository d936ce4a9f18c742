using Tarvenor.Server.Core;
using Tarvenor.Server.Core.Clocks;

namespace Tarvenor.Server.Tests.Core;

/// What becomes of a world whose file is not as the last server left it.
public sealed class WorldFileTests : IDisposable
{
    readonly string _folder = Directory.CreateTempSubdirectory("tarvenor-file-").FullName;
    readonly ManualClock _clock = new(1_800_000_000);

    public void Dispose() => Directory.Delete(_folder, recursive: true);

    Task<LocalServer> Start() => LocalServer.StartAsync(new() { DataFolder = _folder, Port = 0, Clock = _clock });

    /// One run from the start to a clean stop; whether the server had never seen this device.
    async Task<bool> IsStranger(string device)
    {
        _clock.Advance(60);
        var server = await Start();
        using var player = new PlainPlayer(server.Url, device);
        bool isNew = (await player.DirectPlay()).GetProperty("firstLogin").GetBoolean();
        await server.StopAsync();
        return isNew;
    }

    [Fact]
    public async Task A_damaged_file_is_put_aside_and_the_newest_backup_takes_its_place()
    {
        for (int i = 0; i < 4; i++) Assert.True(await IsStranger($"device-{i}"));
        Assert.Equal(3, Directory.GetFiles(_folder, "*.backup").Length);
        string rubbish = new('x', 5000);
        File.WriteAllText(Path.Combine(_folder, "world.db"), rubbish);

        Assert.False(await IsStranger("device-3"));
        Assert.Equal(rubbish, File.ReadAllText(Directory.GetFiles(_folder, "*.damaged-*").Single()));
    }

    [Fact]
    public async Task A_second_server_keeps_out_of_a_world_that_runs()
    {
        await using (await Start()) Assert.Contains("running already", (await Assert.ThrowsAsync<IOException>(Start)).Message, StringComparison.Ordinal);
        Assert.True(await IsStranger("device"));
    }

    /// A second source of time would disagree with the first, and clients would load their state for ever.
    [Fact]
    public void Only_the_clock_reads_the_time_of_the_machine()
    {
        string root = AppContext.BaseDirectory;
        while (!File.Exists(Path.Combine(root, "Tarvenor.slnx"))) root = Path.GetDirectoryName(root)!;
        var readers = Directory.EnumerateFiles(Path.Combine(root, "src", "Tarvenor.Server"), "*.cs", SearchOption.AllDirectories)
            .Where(file => System.Text.RegularExpressions.Regex.IsMatch(File.ReadAllText(file), @"DateTime(Offset)?\.(UtcNow|Now|Today)"));
        Assert.Equal(["SystemClock.cs"], readers.Select(Path.GetFileName));
    }
}
