/*
 * Assembles the marker layer from code and hands its parts to one UiOverlay3DView. Place makes the
 * common root of each marker: inactive, transparent and able to follow a scene position. Marker
 * and Lock add the look and the behaviour on top, and Build wires the results together.
 */
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Widgets.Buttons;

namespace Tarvenor.Ui.Hud.Overlays3D;

/// <summary>Builds the layer of markers over the buildings.</summary>
sealed class Overlay3DBuilder : IHudPiece
{
    public HudSlot Slot => HudSlot.OverScene;
    public int Order => 10;

    public void AddTo(SceneObject parent) => Build(parent);

    public static UiOverlay3DView Build(SceneObject screen)
    {
        var layer = screen.Box("Over the city");
        var locks = layer.Box("Locks");
        var symbol = Lock(locks);
        var help = Marker<UiOverlay3DHelpRequests>(layer, "Help requests", (h, button) => h.m_helpAllButton = button);
        // Place leaves markers inactive. This one is no template but the marker itself, and it
        // must be active for its OnFirstFrame to set the click callback and the update events.
        help.SceneObject.SetActive(true);
        var timer = Marker<UiOverlay3DProgressBar>(layer, "Timer", (p, button) =>
        {
            p.m_button = button;
            p.m_openDelay = 0;
        });
        return layer.Add<UiOverlay3DView>(v =>
        {
            v.m_lockedContainer = locks;
            v.m_lockSymbolTemplate = symbol;
            v.m_helpRequests = help;
            v.m_progressTemplate = timer;
        });
    }

    /// <summary>
    /// The behaviour sits on the outer object, which the alignment moves, while the look and its
    /// button are a child. The fill action passes the button on, because each marker type keeps it
    /// in a field of its own.
    /// </summary>
    static T Marker<T>(SceneObject layer, string name, Action<T, UiButton> fill) where T : UiRoundMarkerOverlayBase, new()
    {
        var (place, group, alignment) = Place(layer, name);
        var look = place.Marker("Marker");
        look.Add<Button>();
        var button = look.Add<UiButton>(b => b.m_isSubmitButton = true);
        return place.Add<T>(marker =>
        {
            marker.m_look = look;
            marker.m_canvasGroup = group;
            marker.m_alignment = alignment;
            fill(marker, button);
        });
    }

    static UiOverlay3DLockSymbol Lock(SceneObject locks)
    {
        const float disc = 40, sign = 24;
        var (place, group, alignment) = Place(locks, "Lock");
        var face = place.Box("Disc").Plate(Looks.LockDisc).SceneObject;
        face.Rect!.Hang(new(0.5f), new(0.5f), new(0.5f), Vector2.Zero, new(disc));
        face.Sign(Sign.Lock, Theme.Sand300, sign);
        // Two groups, because two components set opacity: the lock symbol fades the disc when
        // another building covers it, and the visibility component gets the outer group. The
        // opacities multiply, so neither overwrites the other.
        var (shown, visibility) = (face.Add<CanvasGroup>(), place.Add<UiOverlay3DVisibility>(v => v.m_canvasGroup = group));
        return place.Add<UiOverlay3DLockSymbol>(l =>
        {
            l.m_lock = shown;
            l.m_alignment = alignment;
            l.m_visibility = visibility;
        });
    }

    /// <summary>Each marker has a canvas of its own, because it moves in every frame while the camera turns.</summary>
    static (SceneObject, CanvasGroup, UiOverlay3DAlignment) Place(SceneObject parent, string name)
    {
        var place = parent.Box(name);
        place.SetActive(false);
        // Centre anchors are what UiOverlay3DHelper.ApplyToRectTransform needs for its positions.
        // With zero size, the rectangle is just the point around which the contents are centred.
        place.Rect!.Hang(new(0.5f), new(0.5f), new(0.5f), Vector2.Zero, Vector2.Zero);
        place.Add<Canvas>();
        return (place, place.Add<CanvasGroup>(g => g.Alpha = 0), place.Add<UiOverlay3DAlignment>(a => a.SetUiTransform(place.Rect)));
    }
}
