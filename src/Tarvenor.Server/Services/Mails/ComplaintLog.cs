using System.Text.Json;
using Tarvenor.Server.Core;
using Tarvenor.Server.Core.Services;
using Tarvenor.Server.Core.Worlds;

namespace Tarvenor.Server.Services.Mails;

/// <summary>Writes players' complaints for the server's operator, as one line of JSON each, to `complaints.log` beside the world.</summary>
sealed class ComplaintLog(World world, ServerOptions server)
{
    const int MOST_CHARACTERS = 500;
    /// <summary>The maximum size of the file, so that nobody can fill the disk.</summary>
    const long MOST_BYTES = 10_000_000;

    public string File => Path.Combine(server.DataFolder, "complaints.log");

    public void Add(long player, long accused, string reason, string text)
    {
        if (reason.Length > MOST_CHARACTERS) throw Refusal.BadText();
        if (new FileInfo(File) is { Exists: true, Length: > MOST_BYTES }) throw Refusal.LimitReached();
        string line = JsonSerializer.Serialize(new { time = DateTimeOffset.FromUnixTimeSeconds(world.Now), player, accused, reason, text });
        var options = new FileStreamOptions { Mode = FileMode.Append, Access = FileAccess.Write };
        if (!OperatingSystem.IsWindows()) options.UnixCreateMode = UnixFileMode.UserRead | UnixFileMode.UserWrite;
        using var writer = new StreamWriter(File, options);
        writer.Write(line + '\n');
    }
}
