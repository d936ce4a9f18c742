namespace Tarvenor.Ui.Widgets.LayoutRules;

/// <summary>Sets the preferred size of a layout element to the size of a child.</summary>
public sealed class LayoutElementResizer : Component
{
    [Authored] public RectTransform? m_child;
    [Authored] public LayoutElement? m_layoutElement;

    protected override void OnFrame()
    {
        if (m_child.OrNone() is not { Changed: true } child || m_layoutElement.OrNone() is not { } element) return;
        (element.PreferredWidth, element.PreferredHeight) = (child.Size.X, child.Size.Y);
    }
}
