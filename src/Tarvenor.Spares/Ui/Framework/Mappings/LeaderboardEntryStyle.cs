using Tarvenor.Ui.Framework.Styles;

namespace Tarvenor.Ui.Framework.Mappings;

/// The look of a leaderboard row.
public sealed record LeaderboardEntryStyle(UiImageStyle m_backgroundImageStyle, Color m_fontColor);
