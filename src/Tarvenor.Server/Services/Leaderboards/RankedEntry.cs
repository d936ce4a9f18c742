namespace Tarvenor.Server.Services.Leaderboards;

/// A player, bot or alliance with its points.
readonly record struct RankedEntry(long Id, long Points);
