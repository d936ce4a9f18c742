namespace Tarvenor.Ui.Framework.Kit;

/// The pages of a full screen.
public sealed class TabsPart : Component
{
    [field: Authored] public ToggleGroup Group { get; set; }
    /// What waits on each page.
    [field: Authored] public List<BadgePart> Badges { get; set; } = [];
}
