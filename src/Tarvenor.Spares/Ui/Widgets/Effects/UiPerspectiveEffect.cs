namespace Tarvenor.Ui.Widgets.Effects;

/// <summary>Lets the far edge of a single quad converge towards a vanishing point. The pivot must be centred.
/// Every vertex that is not on the fixed edge ends on the far edge, so it does not suit texts or subdivided graphics.</summary>
public sealed class UiPerspectiveEffect : MeshModifier
{
    const float ZERO_THRESHOLD = 0.00001f;

    [Authored] public Transform m_vanishingPointTransform;
    [Authored] public UiPerspectiveAlignment m_alignment = UiPerspectiveAlignment.Bottom;

    /// <summary>From the fixed edge to the far one.</summary>
    Vector2 Direction => m_alignment switch
    {
        UiPerspectiveAlignment.Left => Vector2.UnitX,
        UiPerspectiveAlignment.Right => -Vector2.UnitX,
        UiPerspectiveAlignment.Top => -Vector2.UnitY,
        _ => Vector2.UnitY,
    };

    protected override void Modify(VertexBuilder v)
    {
        Vector2 direction = Direction, vanishingPoint = Transform.ToLocal(m_vanishingPointTransform.Position).AsVector2();
        float length = MathF.Abs(Vector2.Dot(direction, SceneObject.Rect!.Size));
        foreach (ref var position in v.Positions.AsSpan())
        {
            float distance = Vector2.Dot(direction, position.AsVector2()) + length / 2;
            Vector2 foot = position.AsVector2() - direction * distance, ray = vanishingPoint - foot;
            float reach = Vector2.Dot(direction, ray);
            if (MathF.Abs(distance) >= ZERO_THRESHOLD && MathF.Abs(reach) >= ZERO_THRESHOLD) position = new(foot + ray * length / reach, position.Z);
        }
    }
}
