namespace Tarvenor.Ui.Framework.Kit;

/// <summary>A heading followed by a rule.</summary>
public sealed class SectionPart : Component
{
    [field: Authored] public Text Title { get; set; }
    /// <summary>The small text at the end of the rule; null if the section was built without one.</summary>
    [field: Authored] public Text? Right { get; set; }
}
