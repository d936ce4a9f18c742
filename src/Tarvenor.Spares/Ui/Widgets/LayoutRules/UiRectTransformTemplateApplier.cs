/*
 * Copies the chosen properties of a template to the target once per call, without following the
 * template afterwards. The overload with an index only picks from the array and hands over to the
 * other.
 */
namespace Tarvenor.Ui.Widgets.LayoutRules;

/// <summary>Copies the position and size of one of several templates to an object.</summary>
public sealed class UiRectTransformTemplateApplier : Component
{
    [Authored] public RectTransform m_adjustTarget;
    [Authored] public RectTransform[] m_transformTemplates = [];
    [Authored] public bool m_applyRotation = true, m_applyScale = true, m_applyPosition = true, m_applyWidth = true, m_applyHeight = true;

    /// <summary>Nothing happens if there is no such template.</summary>
    public void ApplyTemplate(int templateIndex)
    {
        // A negative or too large index yields null here instead of throwing.
        if (m_transformTemplates.ElementAtOrDefault(templateIndex) is { } template) ApplyTemplate(template);
    }

    public void ApplyTemplate(RectTransform template)
    {
        if (m_applyRotation) m_adjustTarget.LocalRotation = template.LocalRotation;
        if (m_applyScale) m_adjustTarget.LocalScale = template.LocalScale;
        if (m_applyPosition) m_adjustTarget.LocalPosition = template.LocalPosition;
        // The size is written as a whole, so an axis that is switched off gets the target's own
        // value back.
        m_adjustTarget.SizeDelta = new((m_applyWidth ? template : m_adjustTarget).SizeDelta.X, (m_applyHeight ? template : m_adjustTarget).SizeDelta.Y);
    }
}
