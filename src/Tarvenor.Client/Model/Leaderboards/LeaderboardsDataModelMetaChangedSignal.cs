namespace Tarvenor.Model.Leaderboards;

/// <summary>A leaderboard has begun anew, with nothing loaded.</summary>
public sealed class LeaderboardsDataModelMetaChangedSignal : Signal;
