namespace Tarvenor.Engine;

/// <summary>The data of pointer events. A pointer reuses the same object for all of its events.
/// Positions are in pixels from the bottom left corner of the screen.</summary>
public sealed class PointerEvent
{
    /// <summary>0 for the mouse.</summary>
    public int Id { get; set; }
    public Vector2 Position { get; set; }
    /// <summary>The movement since the last event.</summary>
    public Vector2 Delta { get; set; }
    public Vector2 PressPosition { get; set; }
    /// <summary>The camera that renders the canvas below the pointer; null for screen canvases.</summary>
    public Camera? Camera { get; set; }
    /// <summary>The number of clicks in quick succession at the same position: 2 for a double click.</summary>
    public int Clicks { get; set; }

    /// <summary>Reset to true with each press. If a handler sets it to false, a drag begins with the first movement.</summary>
    public bool UseDragThreshold { get; set; }
    /// <summary>The pressed object; null once a drag has replaced the press. A handler that sets it to null ends the press without a click.</summary>
    public SceneObject? Pressed { get; set; }
    /// <summary>The object that receives the drag events. A handler of `IBeginDrag` can change it.</summary>
    public SceneObject? DragTarget { get; set; }
    public bool IsDragging { get; internal set; }

    /// <summary>Notches of the wheel. Positive values scroll away from the user.</summary>
    public float Scroll { get; set; }
    /// <summary>Horizontal scrolling, positive to the right, with a touch pad or with the wheel while Shift is pressed.</summary>
    public float ScrollAcross { get; set; }
}
