namespace Tarvenor.Ui.Framework.Mappings;

/// The look of each type of leaderboard row.
public sealed class UiMappingLeaderboardEntryTypeToEntryStyle : UiMappingScriptableObject<LeaderboardEntryType, LeaderboardEntryStyle>;
