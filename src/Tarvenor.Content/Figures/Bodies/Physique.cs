namespace Tarvenor.Content.Figures.Bodies;

/// <summary>The proportions of a figure. Each body type uses some of these values. A fully grown guardian is about 3.4 units high.
/// Thicknesses are radii.</summary>
sealed record Physique
{
    public float Length { get; init; } = 1.9f;
    /// <summary>Heights above the ground.</summary>
    public float Shoulder { get; init; } = 1.8f;
    public float Hip { get; init; } = 1.75f;
    public float Chest { get; init; } = 0.6f;
    public float Waist { get; init; } = 0.48f;
    public float Rump { get; init; } = 0.54f;
    /// <summary>The depth of the trunk as a multiple of its width.</summary>
    public float Depth { get; init; } = 1.1f;
    /// <summary>The position of the head in front of the shoulders, and above them.</summary>
    public float NeckOut { get; init; } = 0.35f;
    public float NeckUp { get; init; } = 0.45f;
    public float NeckGirth { get; init; } = 0.34f;
    public float Leg { get; init; } = 0.2f;
    public float Arm { get; init; } = 0.17f;
    public float ArmLength { get; init; } = 1.25f;
    /// <summary>The distance from the spine to a shoulder joint.</summary>
    public float Breadth { get; init; } = 0.6f;
    /// <summary>The forward offset of an upright figure's shoulders from its hips.</summary>
    public float Lean { get; init; }
    public float Hand { get; init; } = 0.2f;
    /// <summary>The length of one wing.</summary>
    public float Span { get; init; } = 2.4f;
}
