namespace Tarvenor.Engine;

/// <summary>The callbacks of components. Each has a method of the same name with the prefix "On".</summary>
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
