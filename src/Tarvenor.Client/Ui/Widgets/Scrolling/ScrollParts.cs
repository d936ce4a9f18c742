using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Widgets.LayoutRules;

namespace Tarvenor.Ui.Widgets.Scrolling;

/// <summary>Builds scroll areas that follow their content.</summary>
public static class ScrollParts
{
    /// <summary>A column that is as high as its content, up to a limit from which on it scrolls.</summary>
    public static SceneObject ScrollFrom(this SceneObject parent, int mostHeight, float gap = Theme.Gap)
    {
        var view = parent.Column(name: "Details").Sized(height: 0);
        var content = view.Scroll(gap);
        view.Add<LayoutElementResizer>(r => (r.m_child, r.m_layoutElement) = (content.Rect, view.Get<LayoutElement>()));
        view.Add<UiLayoutSizeLimit>(l => l.m_maxHeight = mostHeight);
        return content;
    }
}
