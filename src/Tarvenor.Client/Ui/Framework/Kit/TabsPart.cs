namespace Tarvenor.Ui.Framework.Kit;

/// The tabs of a full screen.
public sealed class TabsPart : Component
{
    [field: Authored] public ToggleGroup Group { get; set; }
    /// The counter badge of each tab.
    [field: Authored] public List<BadgePart> Badges { get; set; } = [];
}
