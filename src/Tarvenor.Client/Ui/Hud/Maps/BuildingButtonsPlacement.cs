using Tarvenor.Ui.Framework;

namespace Tarvenor.Ui.Hud.Maps;

/// <summary>Hangs the buttons of the building being placed below it, and keeps them between the bars and the screen's edges,
/// even while the building itself is out of view.</summary>
[LateOrder(45)]
sealed class BuildingButtonsPlacement : Component
{
    const float GAP = 48;
    /// <summary>The height of what lies in front of the map at its top: the top bar, the locator and its warning.</summary>
    const float ROOM_ABOVE = 264;
    /// <summary>The height of the bottom bar, and of the warning of an attack above it.</summary>
    const float ROOM_BELOW = Theme.BottomBar + Theme.Row72 + 2 * Theme.Gap;

    [Authored] public RectTransform m_buttons;

    protected override void OnLateFrame()
    {
        var place = SceneObject.Rect!;
        var (front, screen, size) = (place.AnchoredPosition, place.Outer!.Size / 2, m_buttons.Size);
        float side = Math.Max(0, screen.X - size.X / 2 - Theme.Gap);
        float top = Math.Clamp(front.Y - GAP, ROOM_BELOW + size.Y - screen.Y, screen.Y - ROOM_ABOVE);
        m_buttons.AnchoredPosition = new Vector2(Math.Clamp(front.X, -side, side), top) - front;
    }
}
