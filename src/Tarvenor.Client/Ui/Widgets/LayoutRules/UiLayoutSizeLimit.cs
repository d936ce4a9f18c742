namespace Tarvenor.Ui.Widgets.LayoutRules;

/// <summary>Limits the size that an object requests from the layout.</summary>
public sealed class UiLayoutSizeLimit : Component, ILayoutElement
{
    const float LAYOUT_IGNORE = -1;
    const int LAYOUT_PRIORITY = 2;

    /// <summary>Below 1 there is no limit.</summary>
    [Authored] public int m_maxWidth, m_maxHeight;

    bool m_asking;

    public float MinWidth => Limit(m_maxWidth, Axis.Horizontal, Layouts.Min);
    public float MinHeight => Limit(m_maxHeight, Axis.Vertical, Layouts.Min);
    public float PreferredWidth => Limit(m_maxWidth, Axis.Horizontal, Layouts.Preferred);
    public float PreferredHeight => Limit(m_maxHeight, Axis.Vertical, Layouts.Preferred);
    public int Priority => LAYOUT_PRIORITY;

    /// <summary>Asks the other layout elements on the object, and is ignored itself meanwhile.</summary>
    float Limit(int most, Axis axis, Func<RectTransform, Axis, float> ask)
    {
        if (most < 1 || m_asking) return LAYOUT_IGNORE;
        m_asking = true;
        float wanted = ask(SceneObject.Rect!, axis);
        m_asking = false;
        return Math.Min(wanted, most);
    }
}
