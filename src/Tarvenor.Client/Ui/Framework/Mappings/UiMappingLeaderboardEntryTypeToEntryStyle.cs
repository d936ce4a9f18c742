namespace Tarvenor.Ui.Framework.Mappings;

/// How each kind of row of a ranking looks.
public sealed class UiMappingLeaderboardEntryTypeToEntryStyle : UiMappingScriptableObject<LeaderboardEntryType, LeaderboardEntryStyle>;
