using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Widgets.Buttons;

namespace Tarvenor.Ui.Widgets.Floaters;

/// Makes the small buttons over the city.
public static class FloaterParts
{
    const float ICON = 80, WIDTH = 112;

    /// <param name="caption">One short word, or a time.</param>
    public static T Floater<T>(this SceneObject column, string icon, string caption) where T : UiFloater, new()
    {
        var floater = column.Box(caption).Sized(WIDTH, ICON + Theme.Strong.Line);
        floater.Add<EmptyGraphic>();
        var picture = floater.Icon(icon, ICON).Transform.Parent!.SceneObject;
        picture.Rect!.Hang(new(0.5f, 1), new(0.5f, 1), new(0.5f, 1), Vector2.Zero, new(ICON));
        var text = floater.Text(caption, Theme.Strong, Align.MiddleCenter, "Caption");
        text.SceneObject.Rect!.Hang(Vector2.Zero, new(1, 0), new(0.5f, 0), Vector2.Zero, new(0, Theme.Strong.Line));
        (text.Outline, text.OutlineColor) = (2.5f, Theme.Night900);
        floater.Add<Button>();
        var button = floater.Add<UiButton>();
        return floater.Add<T>(f => (f.m_button, f.m_caption) = (button, text));
    }
}
