namespace Tarvenor.Ui.Framework.Mappings;

/// The title of a ranking's values: the picture if there is one, else the text.
public sealed record LeaderboardSetting(Sprite? m_valueTitleSprite, string m_valueTitleKey);
