using System.Diagnostics;
using Tarvenor.Game;

namespace Tarvenor.Play.Tests;

/// The built program in a process of its own, with its threads and the real clock.
public sealed class ProgramTests : IDisposable
{
    readonly string _folder = Directory.CreateTempSubdirectory("tarvenor-program-").FullName;

    public void Dispose() => Directory.Delete(_folder, recursive: true);

    [Fact]
    public async Task First_start_ends_in_the_city_whatever_lies_in_the_current_folder()
    {
        var cancel = TestContext.Current.CancellationToken;
        await File.WriteAllTextAsync(Path.Combine(_folder, "appsettings.json"), "{ of another program", cancel);
        string[] line = [typeof(WarmUp).Assembly.Location, "--data", "saved", "--headless", "--until", "city", "--timings"];
        using var game = Process.Start(new ProcessStartInfo("dotnet", line) { WorkingDirectory = _folder, RedirectStandardError = true })!;
        try
        {
            string told = await game.StandardError.ReadToEndAsync(cancel).WaitAsync(TimeSpan.FromMinutes(3), cancel);
            await game.WaitForExitAsync(cancel);

            Assert.True(game.ExitCode == 0, told);
            Assert.All(told.Trim().Split('\n'), step => Assert.Matches(@"^ *\d+\.\d\d s  \w", step));      // no warning stands between them
            Assert.EndsWith("city stands", told.Trim());
            Assert.True(File.Exists(Path.Combine(_folder, "saved", "world", "world.db")));
        }
        finally
        {
            game.Kill();
        }
    }
}
