namespace Tarvenor.Engine;

// What a component can be told by pointer and keys. An event goes to the nearest object upwards that has a handler.

/// Goes to every handler on the way up, as IPointerExit does: a row stays lit while the pointer is on a button in it.
public interface IPointerEnter { void OnPointerEnter(PointerEvent e); }
public interface IPointerExit { void OnPointerExit(PointerEvent e); }
public interface IPointerDown { void OnPointerDown(PointerEvent e); }
public interface IPointerUp { void OnPointerUp(PointerEvent e); }
/// Press and release on the same object. Comes after IPointerUp.
public interface IPointerClick { void OnPointerClick(PointerEvent e); }

/// A hash of whatever decides what a click on this object, or on a control inside it, does.
/// If it changes during a double click, the second click is dropped.
public interface IClickMeaning { int ClickMeaning { get; } }

/// The pointer went down on something that can be dragged.
public interface IPotentialDrag { void OnPotentialDrag(PointerEvent e); }
public interface IBeginDrag { void OnBeginDrag(PointerEvent e); }
public interface IDrag { void OnDrag(PointerEvent e); }
public interface IEndDrag { void OnEndDrag(PointerEvent e); }

/// Chooses the mouse cursor while it is over the object. Without such a handler the cursor is an arrow.
public interface IPointerShape { PointerShape ShapeAt(PointerEvent e); }

public interface IScroll { void OnScroll(PointerEvent e); }

/// The object has the keyboard from now on.
public interface ISelect { void OnSelect(); }
public interface IDeselect { void OnDeselect(); }
/// Enter, on the selected object.
public interface ISubmit { void OnSubmit(); }
/// Escape, on the selected object.
public interface ICancel { void OnCancel(); }
