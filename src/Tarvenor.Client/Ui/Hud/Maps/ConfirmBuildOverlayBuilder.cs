/*
 * Builds the confirm and cancel buttons and wires them to their components. The outer layer
 * carries WmConfirmBuildOverlay, which shows and hides the inner box. That box follows the
 * building through UiOverlay3DAlignment, and BuildingButtonsPlacement shifts the buttons inside
 * it.
 */
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Hud.Overlays3D;
using Tarvenor.Ui.Widgets.Buttons;

namespace Tarvenor.Ui.Hud.Maps;

/// <summary>Adds the two buttons that float below a building whose place is being chosen.</summary>
sealed class ConfirmBuildOverlayBuilder : IHudPiece
{
    public HudSlot Slot => HudSlot.OverScene;
    public int Order => 16;

    public void AddTo(SceneObject parent)
    {
        var layer = parent.Box("Build mode");
        var place = layer.Box("Building");
        // Starts hidden; WmConfirmBuildOverlay activates it once a building rests.
        place.SetActive(false);
        place.Rect!.Hang(new(0.5f), new(0.5f), new(0.5f), Vector2.Zero, Vector2.Zero);
        place.Add<Canvas>();
        var buttons = place.Line(Theme.Tight, new(Theme.Tight), name: "Buttons");
        // The pivot is at the top edge, so the buttons extend downwards from their position.
        // BuildingButtonsPlacement counts on this when it clamps that top edge.
        buttons.Rect!.Hang(new(0.5f), new(0.5f), new(0.5f, 1), Vector2.Zero, Vector2.Zero);
        place.Add<BuildingButtonsPlacement>(p => p.m_buttons = buttons.Rect);
        buttons.Add<SizeFitter>();
        buttons.Plate(Looks.Menu, stopsPointer: true);
        var confirm = buttons.Button(ButtonKind.Green, "Place", Sign.Check);
        var cancel = buttons.Button(ButtonKind.DarkBlue, "Cancel", Sign.Close);
        // Sits on the layer and not on the box it toggles, so that hiding the box does not switch
        // off the component that has to show it again.
        layer.Add<WmConfirmBuildOverlay>(o =>
        {
            o.m_visibilityContainer = place;
            o.m_uiOverlay3DAlignment = place.Add<UiOverlay3DAlignment>(a => a.SetUiTransform(place.Rect));
            o.m_confirmBtn = confirm.Add<UiButton>();
            o.m_confirmCaption = confirm.Caption!;
            o.m_cancelBtn = cancel.Add<UiButton>();
            o.m_cancelCaption = cancel.Caption!;
        });
    }
}
