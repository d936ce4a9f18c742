/*
 * Holds a start and an end gradient for a scroll view only while this component is enabled.
 * Enabling requests the pair, with an optional parent and optional templates; disabling releases
 * both and drops the references, so the next enabling starts with a new request.
 */
namespace Tarvenor.Ui.Widgets.Scrolling;

/// <summary>Shades the edges of a scroll view that holds no list.</summary>
public sealed class UiScrollRectGradients : Component
{
    [Authored] public ScrollView m_scrollRect;
    /// <summary>The viewport without one.</summary>
    [Authored] public RectTransform? m_optionalGradientParent;
    [Authored] public UiMappingGradientAlignmentToPrefab? m_overrideGradients;

    UiGradientScrollIndicator? m_gradientStart, m_gradientEnd;

    protected override void OnEnabled() =>
        (m_gradientStart, m_gradientEnd) = UiGradientScrollIndicator.RequestPair(m_scrollRect, m_optionalGradientParent, m_overrideGradients);

    protected override void OnDisabled()
    {
        UiGradientScrollIndicator.ReleaseGradient(m_gradientStart);
        UiGradientScrollIndicator.ReleaseGradient(m_gradientEnd);
        m_gradientStart = m_gradientEnd = null;
    }
}
