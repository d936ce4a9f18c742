namespace Tarvenor.Ui.Framework.Mappings;

/// <summary>The column title of each leaderboard.</summary>
public sealed class UiMappingLeaderboardTypeToLeaderboardSetting : UiMappingScriptableObject<UiLeaderboardType, LeaderboardSetting>;
