using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Kit;

namespace Tarvenor.Ui.Hud.Actions;

/// <summary>The background of the action row. It has the full width for the tabs of a screen, and only the width of its buttons over city and map.</summary>
public sealed class ActionBand : Component
{
    const float TAB = 176, ACTION = 132;

    [Authored] public RectTransform m_face;

    /// <param name="buttons">All pooled buttons. Inactive ones are not counted.</param>
    public void Fit(IReadOnlyList<UiActionButton> buttons, bool isTabs)
    {
        int shown = buttons.Count(button => button.SceneObject.ActiveSelf);
        foreach (var button in buttons) button.SceneObject.Sized(isTabs ? TAB : ACTION);
        var corner = new Vector2(1, 0);
        if (isTabs) SceneObject.Rect!.Hang(Vector2.Zero, corner, corner, Vector2.Zero, new(0, Theme.BottomBar));
        else SceneObject.Rect!.Hang(corner, corner, corner, Vector2.Zero, new(shown * ACTION + 2 * Theme.Gap, Theme.BottomBar));
        // The face's corners are beyond the edges of the screen, except for the upper left one of a bar that does not reach the left edge.
        m_face.Stretch(isTabs ? -Theme.PanelRadius : 0, -Theme.PanelRadius, -Theme.PanelRadius, 0);
        SceneObject.SetActive(shown > 0);
    }
}
