namespace Tarvenor.Ui.Framework.Kit;

/// <summary>A few choices side by side, one of which is on.</summary>
public sealed class SegmentsPart : Component
{
    [field: Authored] public List<Toggle> Choices { get; set; } = [];
}
