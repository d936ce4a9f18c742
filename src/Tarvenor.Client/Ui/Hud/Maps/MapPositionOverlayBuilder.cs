/*
 * Builds the teleport and bookmark buttons and wires them to their components.
 * UiMapPositionOverlay on the outer layer decides whether the inner box is shown and which tile it
 * follows. UiOverlay3DAlignment moves that box, and TileButtonsPlacement sets the buttons above or
 * below its position.
 */
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Hud.Overlays3D;
using Tarvenor.Ui.Widgets.Buttons;

namespace Tarvenor.Ui.Hud.Maps;

/// <summary>Adds the two buttons that float over a selected bare tile.</summary>
sealed class MapPositionOverlayBuilder : IHudPiece
{
    public HudSlot Slot => HudSlot.OverScene;
    public int Order => 15;

    public void AddTo(SceneObject parent)
    {
        var layer = parent.Box("Over the map");
        var place = layer.Box("Selected tile");
        place.SetActive(false);
        place.Rect!.Hang(new(0.5f), new(0.5f), new(0.5f), Vector2.Zero, Vector2.Zero);
        place.Add<Canvas>();
        var buttons = place.Line(Theme.Tight, new(Theme.Tight), name: "Buttons");
        // The pivot starts at the bottom edge, so the buttons extend upwards. TileButtonsPlacement
        // changes it to the top edge when they must go below the tile.
        buttons.Rect!.Hang(new(0.5f), new(0.5f), new(0.5f, 0), Vector2.Zero, Vector2.Zero);
        place.Add<TileButtonsPlacement>(p => p.m_buttons = buttons.Rect);
        buttons.Add<SizeFitter>();
        buttons.Plate(Looks.Menu, stopsPointer: true);
        var teleport = buttons.Button(ButtonKind.LightBlue, "Teleport", Sign.House);
        var bookmark = buttons.Button(ButtonKind.DarkBlue, "Bookmark", Sign.Pin);
        // The component stays on the layer, outside the box it hides, so that it goes on hearing
        // selections while the buttons are hidden.
        layer.Add<UiMapPositionOverlay>(o =>
        {
            o.m_visibilityContainer = place;
            o.m_uiOverlay3DAlignment = place.Add<UiOverlay3DAlignment>(a => a.SetUiTransform(place.Rect));
            o.m_teleportBtn = teleport.Add<UiButton>();
            o.m_teleportCaption = teleport.Caption!;
            o.m_bookmarkBtn = bookmark.Add<UiButton>();
            o.m_bookmarkCaption = bookmark.Caption!;
        });
    }
}
