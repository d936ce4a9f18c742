namespace Tarvenor.Engine;

/// An item in an open dropdown list.
public sealed class DropdownItem : Toggle
{
    [field: Authored] public Text? Label { get; set; }
}
