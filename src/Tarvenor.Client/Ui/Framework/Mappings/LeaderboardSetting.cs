namespace Tarvenor.Ui.Framework.Mappings;

/// The column title of a leaderboard's values: the sprite if there is one, else the text.
public sealed record LeaderboardSetting(Sprite? m_valueTitleSprite, string m_valueTitleKey);
