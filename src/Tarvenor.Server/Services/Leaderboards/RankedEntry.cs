namespace Tarvenor.Server.Services.Leaderboards;

/// A player, bot or alliance with what it is ranked by.
readonly record struct RankedEntry(long Id, long Points);
