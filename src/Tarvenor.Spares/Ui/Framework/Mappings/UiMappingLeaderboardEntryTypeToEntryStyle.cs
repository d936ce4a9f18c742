namespace Tarvenor.Ui.Framework.Mappings;

/// <summary>The look of each type of leaderboard row.</summary>
public sealed class UiMappingLeaderboardEntryTypeToEntryStyle : UiMappingScriptableObject<LeaderboardEntryType, LeaderboardEntryStyle>;
