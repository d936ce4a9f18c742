/*
 * Shifts the vertices of a graphic while its mesh is built, and lets subclasses set that offset
 * together with the scale of the transform.
 */
namespace Tarvenor.Ui.Widgets.Effects;

/// <summary>Draws a graphic at an offset without moving its rectangle.</summary>
public class UiPositionOffset : MeshModifier
{
    const float MIN_LENGTH_SQUARED = 0.01f;

    [Authored] public Vector2 m_offset;

    protected void SetFraming(Vector2 offset, Vector3 scale)
    {
        m_offset = offset;
        Transform.LocalScale = scale;
        Graphic?.MarkMeshDirty();
    }

    protected override void Modify(VertexBuilder v)
    {
        // Offsets shorter than 0.1 units count as none, because 0.1 squared is 0.01.
        if (m_offset.LengthSquared() < MIN_LENGTH_SQUARED) return;
        foreach (ref var position in v.Positions.AsSpan()) position += new Vector3(m_offset, 0);
    }
}
