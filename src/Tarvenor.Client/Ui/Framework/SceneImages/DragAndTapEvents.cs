namespace Tarvenor.Ui.Framework.SceneImages;

/// What a pointer does on an object.
[Flags]
public enum DragAndTapEvents
{
    None = 0,
    PotentialDrag = 1,
    DragStart = 2,
    Drag = 4,
    DragEnd = 8,
    PointerDown = 16,
    PointerUp = 32,
}
