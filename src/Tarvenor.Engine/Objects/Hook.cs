namespace Tarvenor.Engine;

/// The calls that a component can answer; each has a method of the same name with "On" before it.
enum Hook
{
    Authored,
    Wake,
    Enabled,
    FirstFrame,
    Frame,
    LateFrame,
    Disabled,
    Destroyed,
    RectChanged,
    ChildrenChanged,
    ParentChanged,
    BecameVisible,
}
