using Tarvenor.Ui.Framework.Styles;

namespace Tarvenor.Ui.Framework.Pictures;

/// The styles of a counter badge and its number.
public readonly record struct CounterStyleSetting(CounterStyle m_style, UiImageStyle? m_counterImageStyle, UiTextStyle? m_counterTextStyle);
