using Tarvenor.Ui.Framework.Styles;

namespace Tarvenor.Ui.Framework.Pictures;

/// How the badge on a button and its number look.
public readonly record struct CounterStyleSetting(CounterStyle m_style, UiImageStyle? m_counterImageStyle, UiTextStyle? m_counterTextStyle);
