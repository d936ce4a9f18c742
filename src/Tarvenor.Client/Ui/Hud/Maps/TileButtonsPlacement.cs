using Tarvenor.Ui.Framework;

namespace Tarvenor.Ui.Hud.Maps;

/// <summary>Hangs the buttons of a selected tile above it, or below it where the bars at the top would cover them, and keeps
/// them between the screen's edges.</summary>
[LateOrder(45)]
sealed class TileButtonsPlacement : Component
{
    const float GAP = 56;
    /// <summary>The height of the top bar, the locator and the buttons together.</summary>
    const float ROOM_ABOVE = 330;

    [Authored] public RectTransform m_buttons;

    protected override void OnLateFrame()
    {
        var place = SceneObject.Rect!;
        var (tile, screen) = (place.AnchoredPosition, place.Outer!.Size);
        float reach = Math.Max(0, (screen.X - m_buttons.Size.X) / 2 - Theme.Gap);
        bool isBelow = tile.Y > screen.Y / 2 - ROOM_ABOVE;
        m_buttons.Hang(m_buttons.AnchorMin, m_buttons.AnchorMax, new(0.5f, isBelow ? 1 : 0),
            new(Math.Clamp(tile.X, -reach, reach) - tile.X, isBelow ? -GAP : GAP), m_buttons.SizeDelta);
    }
}
