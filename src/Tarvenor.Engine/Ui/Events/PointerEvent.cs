namespace Tarvenor.Engine;

/// The data of pointer events. A pointer reuses the same object for all of its events.
/// Positions are in pixels from the bottom left corner of the screen.
public sealed class PointerEvent
{
    /// 0 for the mouse.
    public int Id { get; set; }
    public Vector2 Position { get; set; }
    /// The movement since the last event.
    public Vector2 Delta { get; set; }
    public Vector2 PressPosition { get; set; }
    /// The camera that renders the canvas below the pointer; null for screen canvases.
    public Camera? Camera { get; set; }
    /// The number of clicks in quick succession at the same position: 2 for a double click.
    public int Clicks { get; set; }

    /// Reset to true with each press. If a handler sets it to false, a drag begins with the first movement.
    public bool UseDragThreshold { get; set; }
    /// The pressed object; null once a drag has replaced the press. A handler that sets it to null ends the press without a click.
    public SceneObject? Pressed { get; set; }
    /// The object that receives the drag events. A handler of `IBeginDrag` can change it.
    public SceneObject? DragTarget { get; set; }
    public bool IsDragging { get; internal set; }

    /// Notches of the wheel. Positive values scroll away from the user.
    public float Scroll { get; set; }
    /// Horizontal scrolling, positive to the right, with a touch pad or with the wheel while Shift is pressed.
    public float ScrollAcross { get; set; }
}
