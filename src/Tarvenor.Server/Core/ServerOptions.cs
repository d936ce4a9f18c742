using Tarvenor.Server.Core.Clocks;

namespace Tarvenor.Server.Core;

/// The settings of a local server.
public sealed record ServerOptions
{
    public const int UsualPort = 21640;
    public const string DeveloperNeedsLoopback = "Developer commands let every player cheat, so they cannot be offered to other machines.";

    public required string DataFolder { get; init; }
    /// The folder with the built content, which contains the map file. Without it the world is flat, empty land between rivers.
    public string? ContentFolder { get; init; }
    /// 0 selects a free port. If the port is taken, a free one is used, too.
    public int Port { get; init; } = UsualPort;
    /// An additional address to listen on. The connection is not encrypted, so use it only in trusted networks.
    public string? Listen { get; init; }
    public IServerClock? Clock { get; init; }
    /// The factor by which all timed tasks are faster, from 1 to 20.
    public int Pace { get; init; } = 1;
    /// The seed for a new world; null for a random one.
    public int? Seed { get; init; }
    /// True if bots attack the cities of players who are online.
    public bool HostileBots { get; init; } = true;
    /// True if new players start with the tutorial's first steps.
    public bool Onboarding { get; init; }
    /// Lets clients send developer commands. Not allowed together with `Listen`.
    public bool Developer { get; init; }
    /// The credentials of the developer service "automation". Without both, it refuses every request.
    public string? AutomationUser { get; init; }
    public string? AutomationPassword { internal get; init; }
}
