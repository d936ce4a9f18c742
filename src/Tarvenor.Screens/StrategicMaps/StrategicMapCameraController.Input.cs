/*
 * Turns pointer input into moves of the picture or a picked tile. Clicks and drags arrive as
 * events, while OnFrame calls ReadPinch for pinch and wheel; all act only in the UserControlled
 * state, so they cannot disturb the zoom animations.
 */
using Tarvenor.Rules;
using Tarvenor.WorldMap.Cameras;

namespace Tarvenor.Ui.Screens.StrategicMaps;

/// <summary>A click picks a place, a drag pans, and pinch or wheel zoom. Zooming in past the limit picks the place under the pointer.</summary>
public sealed partial class StrategicMapCameraController : IPointerClick, IBeginDrag, IDrag, IEndDrag, IScroll
{
    const float MAX_USER_SCALE = 2;

    readonly ZoomPinchController m_zoomPinchController = new();
    bool m_dragging;

    public void OnBeginDrag(PointerEvent e) => m_dragging = true;
    public void OnEndDrag(PointerEvent e) => m_dragging = false;
    public void OnScroll(PointerEvent e) => m_zoomPinchController.AcceptWheel();

    public void OnDrag(PointerEvent e)
    {
        // Two fingers are left to the pinch. The division turns screen pixels into canvas units:
        // 30 pixels at a factor of 1.5 move the picture by 20.
        if (CameraState == State.UserControlled && Input.TouchCount < 2)
            MoveTo(Image.AnchoredPosition + e.Delta / GetInParents<Canvas>()!.Outermost.ScaleFactor);
    }

    public void OnPointerClick(PointerEvent e)
    {
        if (!m_dragging && CameraState == State.UserControlled) Pick(e.Position);
    }

    void Pick(Vector2 screenPoint)
    {
        // In a picture 1000 wide, a point 250 right of the centre gives 0.25 + 0.5 = 0.75 of its
        // width.
        var world = m_controllerData.PictureToWorld(FromPictureCenter(screenPoint) / Image.Size + new Vector2(0.5f));
        ZoomToPosition(WmCameraUtils.GetTileAt(world, WorldLayout.Side));
    }

    void ReadPinch()
    {
        if (!m_zoomPinchController.GetZoomFactor(out var factor, out var center)) return;
        if (Scale * factor > MAX_USER_SCALE)
        {
            Pick(center);
            return;
        }
        var scale = MathF.Max(1, Scale * factor);
        // Keeps the point under the fingers in place: for one 100 right of the centre, going from
        // scale 1 to 1.5 shifts the picture by -50.
        var position = Image.AnchoredPosition - FromPictureCenter(center) * (scale - Scale);
        // The scale must be set before MoveTo, which derives its limits from it.
        Image.LocalScale = new(scale);
        MoveTo(position);
    }

    /// <summary>The picture can be moved only as far as it overflows its frame.</summary>
    void MoveTo(Vector2 position)
    {
        var overflow = Vector2.Max(Vector2.Zero, Image.Size * Scale - Image.Parent!.SceneObject.Rect!.Size) / 2;
        Image.AnchoredPosition = Vector2.Clamp(position, -overflow, overflow);
    }

    Vector2 FromPictureCenter(Vector2 screenPoint)
    {
        Rects.ScreenToLocal(Image, screenPoint, camera: null, out var local);
        return local;
    }
}
