using Tarvenor.Server.Core.Clocks;

namespace Tarvenor.Server.Core;

/// <summary>The settings of a local server.</summary>
public sealed record ServerOptions
{
    public const int UsualPort = 21640;
    public const string DeveloperNeedsLoopback = "Developer commands let every player cheat, so they cannot be offered to other machines.";

    public required string DataFolder { get; init; }
    /// <summary>The folder with the built content, which contains the map file. Without it the world is flat, empty land between rivers.</summary>
    public string? ContentFolder { get; init; }
    /// <summary>0 selects a free port. If the port is taken, a free one is used, too.</summary>
    public int Port { get; init; } = UsualPort;
    /// <summary>An additional address to listen on. The connection is not encrypted, so use it only in trusted networks.</summary>
    public string? Listen { get; init; }
    public IServerClock? Clock { get; init; }
    /// <summary>The factor by which all timed tasks are faster, from 1 to 20.</summary>
    public int Pace { get; init; } = 1;
    /// <summary>The seed for a new world; null for a random one.</summary>
    public int? Seed { get; init; }
    /// <summary>True if bots attack the cities of players who are online.</summary>
    public bool HostileBots { get; init; } = true;
    /// <summary>True if new players start with the tutorial's first steps.</summary>
    public bool Onboarding { get; init; }
    /// <summary>Lets clients send developer commands. Not allowed together with `Listen`.</summary>
    public bool Developer { get; init; }
    /// <summary>The credentials of the developer service "automation". Without both, it refuses every request.</summary>
    public string? AutomationUser { get; init; }
    public string? AutomationPassword { internal get; init; }
}
