using System.Diagnostics;
using Tarvenor.Game;

namespace Tarvenor.Play.Tests;

/// <summary>A run of the built program without a window, until the city has loaded or the program has quit.</summary>
/// <param name="Told">The output on the standard error stream.</param>
public sealed record ProgramRun(int ExitCode, string Told)
{
    /// <summary>The data folder, relative to the program's working directory.</summary>
    public const string DATA = "saved";

    public static async Task<ProgramRun> In(string folder, params string[] options)
    {
        string[] line = [typeof(WarmUp).Assembly.Location, "--data", DATA, "--headless", "--until", "city", "--timings", .. options];
        var start = new ProcessStartInfo("dotnet", line) { WorkingDirectory = folder, RedirectStandardError = true };
        start.Environment["http_proxy"] = "http://127.0.0.1:1";         // no proxy reaches the program's own server
        start.Environment["no_proxy"] = start.Environment["NO_PROXY"] = "";
        using var game = Process.Start(start)!;
        try
        {
            string told = await game.StandardError.ReadToEndAsync().WaitAsync(TimeSpan.FromMinutes(3));
            await game.WaitForExitAsync();
            return new(game.ExitCode, told.Trim());
        }
        finally
        {
            game.Kill();
        }
    }
}
