namespace Tarvenor.Ui.Framework.Kit;

/// <summary>The tabs of a full screen.</summary>
public sealed class TabsPart : Component
{
    [field: Authored] public ToggleGroup Group { get; set; }
    /// <summary>The counter badge of each tab.</summary>
    [field: Authored] public List<BadgePart> Badges { get; set; } = [];
}
