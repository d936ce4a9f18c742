using Tarvenor.Ui.Framework.Styles;

namespace Tarvenor.Ui.Framework.Mappings;

/// The look of a row of a ranking.
public sealed record LeaderboardEntryStyle(UiImageStyle m_backgroundImageStyle, Color m_fontColor);
