namespace Tarvenor.Engine;

// Interfaces for pointer events. An event is sent to the nearest object, from the target upwards, that has a handler.

/// <summary>Sent to all handlers up to the root, like `IPointerExit`: a row stays highlighted while the pointer is over a button in it.</summary>
public interface IPointerEnter { void OnPointerEnter(PointerEvent e); }
public interface IPointerExit { void OnPointerExit(PointerEvent e); }
public interface IPointerDown { void OnPointerDown(PointerEvent e); }
public interface IPointerUp { void OnPointerUp(PointerEvent e); }
/// <summary>A press and a release on the same object. Sent after `IPointerUp`.</summary>
public interface IPointerClick { void OnPointerClick(PointerEvent e); }

/// <summary>Returns a hash of everything that determines the effect of a click on this object or on a control inside it. The captions of buttons count anyway.
/// If it changes below a resting pointer or during a double click, the next click is ignored.</summary>
public interface IClickMeaning
{
    int ClickMeaning { get; }
    /// <summary>What a click is about, such as the item of a row. If only this changes, a single click still counts:
    /// the player goes through the rows of a list.</summary>
    int ClickSubject => 0;
}

/// <summary>A control that is clicked several times in a row whatever changes meanwhile, such as an arrow that leads from page to page.</summary>
public interface IClickedInARow { }

/// <summary>The pointer was pressed on an object that can be dragged.</summary>
public interface IPotentialDrag { void OnPotentialDrag(PointerEvent e); }
public interface IBeginDrag { void OnBeginDrag(PointerEvent e); }
public interface IDrag { void OnDrag(PointerEvent e); }
public interface IEndDrag { void OnEndDrag(PointerEvent e); }

/// <summary>Chooses the mouse cursor while it is over the object. Without such a handler the cursor is an arrow.</summary>
public interface IPointerShape { PointerShape ShapeAt(PointerEvent e); }

public interface IScroll { void OnScroll(PointerEvent e); }
