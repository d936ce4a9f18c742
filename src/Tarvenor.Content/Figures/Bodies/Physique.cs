namespace Tarvenor.Content.Figures.Bodies;

/// The proportions of a figure. Each body type uses some of these values. A fully grown guardian is about 3.4 units high. Thicknesses are radii.
sealed record Physique
{
    public float Length { get; init; } = 1.9f;
    /// Heights above the ground.
    public float Shoulder { get; init; } = 1.8f;
    public float Hip { get; init; } = 1.75f;
    public float Chest { get; init; } = 0.6f;
    public float Waist { get; init; } = 0.48f;
    public float Rump { get; init; } = 0.54f;
    /// The depth of the trunk as a multiple of its width.
    public float Depth { get; init; } = 1.1f;
    /// The position of the head in front of the shoulders, and above them.
    public float NeckOut { get; init; } = 0.35f;
    public float NeckUp { get; init; } = 0.45f;
    public float NeckGirth { get; init; } = 0.34f;
    public float Leg { get; init; } = 0.2f;
    public float Arm { get; init; } = 0.17f;
    public float ArmLength { get; init; } = 1.25f;
    /// The distance from the spine to a shoulder joint.
    public float Breadth { get; init; } = 0.6f;
    /// The forward offset of an upright figure's shoulders from its hips.
    public float Lean { get; init; }
    public float Hand { get; init; } = 0.2f;
    /// The length of one wing.
    public float Span { get; init; } = 2.4f;
}
