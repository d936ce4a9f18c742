namespace Tarvenor.Ui.Framework.SceneImages;

/// <summary>The pointer events that `DragAndTapHandler` reports.</summary>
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
