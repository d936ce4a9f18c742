namespace Tarvenor.Model.Leaderboards;

// STAND-IN(events): the model and service of the leaderboards.
/// Rankings.
public sealed class LeaderboardsDataBindings : IComponentMapping;
