namespace Tarvenor.Engine;

/// <summary>An item in an open dropdown list.</summary>
public sealed class DropdownItem : Toggle
{
    [field: Authored] public Text? Label { get; set; }
}
