namespace Tarvenor.Model.Leaderboards;

// STAND-IN(rankings): the model and service of the leaderboards.
/// Rankings.
public sealed class LeaderboardsDataBindings : IComponentMapping;
