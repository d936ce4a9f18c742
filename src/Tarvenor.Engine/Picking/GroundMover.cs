namespace Tarvenor.Engine;

/// Walks over whatever lies below: moves, then drops to the ground.
public sealed class GroundMover : Component
{
    /// It climbs steps as high as this.
    [field: Authored] public float StepHeight { get; set; } = 0.5f;

    /// The downward part of the step is how far it may fall.
    public void Move(Vector3 step)
    {
        var to = Transform.Position + step with { Y = 0 };
        var above = to + new Vector3(0, StepHeight, 0);
        float fall = MathF.Max(0, -step.Y);
        Transform.Position = Picking.Cast(new(above, -Vector3.UnitY), StepHeight + fall, out var ground, Layers.All, SceneObject)
            ? ground.Point
            : to + new Vector3(0, step.Y, 0);
    }
}
