namespace Tarvenor.Model.Leaderboards;

/// Rankings.
public sealed class LeaderboardsDataBindings : IComponentMapping;
