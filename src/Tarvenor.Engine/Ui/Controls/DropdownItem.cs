namespace Tarvenor.Engine;

/// One line of an open drop-down list.
public sealed class DropdownItem : Toggle
{
    [field: Authored] public Text? Label { get; set; }
}
