using Tarvenor.Ui.Framework.Styles;

namespace Tarvenor.Ui.Framework.Mappings;

/// <summary>The look of a leaderboard row.</summary>
public sealed record LeaderboardEntryStyle(UiImageStyle m_backgroundImageStyle, Color m_fontColor);
