using Tarvenor.Ui.Framework.Styles;

namespace Tarvenor.Ui.Framework.Pictures;

/// <summary>The styles of a counter badge and its number.</summary>
public readonly record struct CounterStyleSetting(CounterStyle m_style, UiImageStyle? m_counterImageStyle, UiTextStyle? m_counterTextStyle);
