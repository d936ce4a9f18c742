namespace Tarvenor.Engine;

// Interfaces for pointer and keyboard events. An event is sent to the nearest object, from the target upwards, that has a handler.

/// Sent to all handlers up to the root, like `IPointerExit`: a row stays highlighted while the pointer is over a button in it.
public interface IPointerEnter { void OnPointerEnter(PointerEvent e); }
public interface IPointerExit { void OnPointerExit(PointerEvent e); }
public interface IPointerDown { void OnPointerDown(PointerEvent e); }
public interface IPointerUp { void OnPointerUp(PointerEvent e); }
/// A press and a release on the same object. Sent after `IPointerUp`.
public interface IPointerClick { void OnPointerClick(PointerEvent e); }

/// Returns a hash of everything that determines the effect of a click on this object or on a control inside it. The captions of buttons count anyway.
/// If it changes below a resting pointer or during a double click, the next click is ignored.
public interface IClickMeaning
{
    int ClickMeaning { get; }
    /// What a click is about, such as the item of a row. If only this changes, a single click still counts: the player goes through the rows of a list.
    int ClickSubject => 0;
}

/// A control that is clicked several times in a row whatever changes meanwhile, such as an arrow that leads from page to page.
public interface IClickedInARow { }

/// The pointer was pressed on an object that can be dragged.
public interface IPotentialDrag { void OnPotentialDrag(PointerEvent e); }
public interface IBeginDrag { void OnBeginDrag(PointerEvent e); }
public interface IDrag { void OnDrag(PointerEvent e); }
public interface IEndDrag { void OnEndDrag(PointerEvent e); }

/// Chooses the mouse cursor while it is over the object. Without such a handler the cursor is an arrow.
public interface IPointerShape { PointerShape ShapeAt(PointerEvent e); }

public interface IScroll { void OnScroll(PointerEvent e); }

/// The object has received the keyboard focus.
public interface ISelect { void OnSelect(); }
public interface IDeselect { void OnDeselect(); }
/// Enter was pressed while the object has the keyboard focus.
public interface ISubmit { void OnSubmit(); }
/// Escape was pressed while the object has the keyboard focus.
public interface ICancel { void OnCancel(); }
