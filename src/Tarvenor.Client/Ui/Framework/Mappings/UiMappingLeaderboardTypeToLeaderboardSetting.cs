namespace Tarvenor.Ui.Framework.Mappings;

/// The column title of each leaderboard.
public sealed class UiMappingLeaderboardTypeToLeaderboardSetting : UiMappingScriptableObject<UiLeaderboardType, LeaderboardSetting>;
