namespace Tarvenor.Ui.Framework.Mappings;

/// What stands above the values of each ranking.
public sealed class UiMappingLeaderboardTypeToLeaderboardSetting : UiMappingScriptableObject<UiLeaderboardType, LeaderboardSetting>;
