namespace Tarvenor.Engine;

/// <summary>Moves an object across colliders and keeps it on the ground.</summary>
public sealed class GroundMover : Component
{
    /// <summary>The maximum height of steps that it climbs.</summary>
    [field: Authored] public float StepHeight { get; set; } = 0.5f;

    /// <summary>The downward component of the step limits the distance that it can fall.</summary>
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
