namespace Tarvenor.Ui.Framework.Mappings;

/// <summary>The column title of a leaderboard's values: the sprite if there is one, else the text.</summary>
public sealed record LeaderboardSetting(Sprite? m_valueTitleSprite, string m_valueTitleKey);
