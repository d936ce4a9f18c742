namespace Tarvenor.Engine;

/// What a pointer does, from hovering over press and drag to release. One record goes with a pointer all the time.
/// Positions are pixels from the lower left corner of the screen.
public sealed class PointerEvent
{
    /// 0 for the mouse.
    public int Id { get; set; }
    public Vector2 Position { get; set; }
    /// Since the last event of a move.
    public Vector2 Delta { get; set; }
    public Vector2 PressPosition { get; set; }
    /// The canvas below the pointer is seen through it; none for canvases that lie on the screen.
    public Camera? Camera { get; set; }
    /// How many clicks came in short order at the same place: 2 for a double click.
    public int Clicks { get; set; }

    /// Set at every press. Without it a drag begins with the first movement.
    public bool UseDragThreshold { get; set; }
    /// The object that took the press; none after a drag took it over.
    public SceneObject? Pressed { get; set; }
    /// Where drag events go. A begin-drag handler may turn them to another object.
    public SceneObject? DragTarget { get; set; }
    public bool IsDragging { get; internal set; }

    /// Notches of the wheel; turns away from the player are positive.
    public float Scroll { get; set; }
    /// The same to the right: by touch pads, or the wheel while Shift is held.
    public float ScrollAcross { get; set; }
}
