using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Widgets.Buttons;

namespace Tarvenor.Ui.Hud.Overlays3D;

/// Builds the layer of markers between the picture of the city and the bars.
static class Overlay3DBuilder
{
    public static UiOverlay3DView Build(SceneObject screen)
    {
        var layer = screen.Box("Over the city");
        var markers = layer.Box("Markers").Add<CanvasGroup>();
        var (timer, symbol, help) = (Timer(markers.SceneObject), Lock(markers.SceneObject), HelpRequests(markers.SceneObject));
        return layer.Add<UiOverlay3DView>(v => (v.m_markers, v.m_progressTemplate, v.m_lockSymbolTemplate, v.m_helpRequestsTemplate) = (markers, timer, symbol, help));
    }

    static UiOverlay3DMarker Timer(SceneObject markers)
    {
        var place = Place(markers, "Timer");
        var (look, button) = Press(place);
        place.Add<UiRoundBuildingProgress>(p => (p.m_look, p.m_button) = (look, button));
        return place;
    }

    static UiOverlay3DMarker HelpRequests(SceneObject markers)
    {
        var place = Place(markers, "Help requests");
        var (look, button) = Press(place);
        place.Add<UiOverlay3DHelpRequests>(h => (h.m_look, h.m_helpAllButton) = (look, button));
        return place;
    }

    static (MarkerPart, UiButton) Press(UiOverlay3DMarker place)
    {
        var look = place.SceneObject.Marker("Marker");
        look.Add<Button>();
        return (look, look.Add<UiButton>(b => b.m_isSubmitButton = true));
    }

    static UiOverlay3DMarker Lock(SceneObject markers)
    {
        const float disc = 40, sign = 24;
        var place = Place(markers, "Lock");
        place.m_isAtLockedPosition = true;
        var face = place.SceneObject.Box("Disc").Plate(Looks.LockDisc);
        face.SceneObject.Rect!.Hang(new(0.5f), new(0.5f), new(0.5f), Vector2.Zero, new(disc));
        face.SceneObject.Sign(Sign.Lock, Theme.Sand300, sign);
        return place;
    }

    /// With a canvas of its own: as long as the camera turns, it moves in every frame.
    static UiOverlay3DMarker Place(SceneObject markers, string name)
    {
        var place = markers.Box(name);
        place.SetActive(false);
        place.Rect!.Hang(new(0.5f), new(0.5f), new(0.5f), Vector2.Zero, Vector2.Zero);
        place.Add<Canvas>();
        var group = place.Add<CanvasGroup>();
        return place.Add<UiOverlay3DMarker>(m => m.m_canvasGroup = group);
    }
}
