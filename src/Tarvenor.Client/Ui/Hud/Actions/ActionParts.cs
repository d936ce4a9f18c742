/*
 * Assembles action buttons and the bars that hold them in code. ActionButton makes one button,
 * OverlayActionBar puts a fixed number of them into a row and attaches the bar component, and
 * BuildingActionBar adds a progress marker to such a bar.
 */
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Hud.Overlays3D;
using Tarvenor.Ui.Widgets.Buttons;

namespace Tarvenor.Ui.Hud.Actions;

/// <summary>Builds action buttons, and action rows for panels.</summary>
public static class ActionParts
{
    /// <summary>The number of slots. Four buttons fill the width of a side panel; five are narrower.</summary>
    const int PLACES = 5;
    /// <summary>
    /// Five buttons at the least width are as wide as four at the normal one: 5 * 131.2 = 4 * 164 =
    /// 656. Change both together.
    /// </summary>
    const float WIDTH = 164, LEAST_WIDTH = 131.2f, CAPTION_TOP = 36;

    public static UiActionButton ActionButton(this SceneObject row, float width = WIDTH)
    {
        // Picture and caption are only placeholders; UiActionButton sets the real ones in
        // Initialize, once its type is known.
        var look = row.Action<Button>("action/m_map", "", width);
        var warning = look.SceneObject.Box("Warning").Plate(Looks.Banner(Theme.Of(Relation.Hostile))).SceneObject;
        // Moves the plate before the button's other children. It starts hidden, and UiActionButton
        // switches it through Warning.
        warning.Transform.SiblingIndex = 0;
        warning.SetActive(false);
        var button = look.Add<UiButton>();
        var beat = look.Badge.SceneObject.CanFlash();
        // All parts must be assigned here, because UiActionButton uses them without null checks,
        // from its first frame on.
        return look.Add<UiActionButton>(a =>
        {
            a.m_look = look;
            a.m_button = button;
            a.m_countAnimator = beat;
            a.m_warningBackground = warning;
        });
    }

    public static T OverlayActionBar<T>(this SceneObject content, Action<T> authored) where T : UiOverlayActionBar, new()
    {
        var row = content.Line(0, align: Align.MiddleCenter, name: "Actions");
        UiActionButton[] buttons = [.. Enumerable.Range(0, PLACES).Select(_ => row.ActionButton())];
        foreach (var button in buttons)
        {
            button.Get<LayoutElement>()!.MinWidth = LEAST_WIDTH;
            GiveTwoLines(button.m_look.Caption);
        }
        // The buttons are assigned before the caller's action runs, so that action can already use
        // them.
        return row.Add<T>(bar =>
        {
            bar.m_buttons = buttons;
            authored(bar);
        });
    }

    /// <summary>Allows two lines for long translations. The second line extends into the panel's padding.</summary>
    static void GiveTwoLines(Text caption)
    {
        (caption.Wrap, caption.Align) = (true, Align.UpperCenter);
        caption.SceneObject.Rect!.Hang(Vector2.Zero, new(1, 0), new(0.5f, 1), new(0, CAPTION_TOP), new(0, 2 * Theme.Strong.Line));
    }

    public static UiBuildingActionBar BuildingActionBar(this SceneObject content)
    {
        var marker = content.Marker("Work");
        // Shifts the marker down by half its own height: a height of 80 gives an offset of -40.
        marker.SceneObject.Rect!.AnchoredPosition = new(0, -marker.SceneObject.Rect.Size.Y / 2);
        var work = marker.Add<UiRoundBuildingProgress>(p => p.m_look = marker);
        return content.OverlayActionBar<UiBuildingActionBar>(bar => bar.m_buildingProgress = work);
    }
}
