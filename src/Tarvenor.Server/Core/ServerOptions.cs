using Tarvenor.Server.Core.Clocks;

namespace Tarvenor.Server.Core;

/// What a local server can be told at its start.
public sealed record ServerOptions
{
    public const int UsualPort = 21640;
    public const string DeveloperNeedsLoopback = "Developer commands let every player cheat, so they cannot be offered to other machines.";

    public required string DataFolder { get; init; }
    /// The game's built content, which holds the map file. Without it the world is level, empty land between the sectors' rivers.
    public string? ContentFolder { get; init; }
    /// 0 takes a free one. A port that is taken is replaced by a free one, too.
    public int Port { get; init; } = UsualPort;
    /// An address beside loopback. There is no encryption, so it is for trusted networks only.
    public string? Listen { get; init; }
    public IServerClock? Clock { get; init; }
    /// Divides all durations of the game: 1 to 20.
    public int Pace { get; init; } = 1;
    /// Of the world, when it is made new.
    public int? Seed { get; init; }
    /// Bots attack the cities of players who are online.
    public bool HostileBots { get; init; } = true;
    /// The tutorial leads new players through their first steps. Without it they are on their own from the start.
    public bool Onboarding { get; init; }
    /// Lets clients send developer commands. Not allowed together with `Listen`.
    public bool Developer { get; init; }
    /// The credentials of the developer service "automation". Without both, it refuses every request.
    public string? AutomationUser { get; init; }
    public string? AutomationPassword { internal get; init; }
}
