namespace Tarvenor.Server.Services.Leaderboards;

/// <summary>A player, bot or alliance with its points.</summary>
readonly record struct RankedEntry(long Id, long Points);
