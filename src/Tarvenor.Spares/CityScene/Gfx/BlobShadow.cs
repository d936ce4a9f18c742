namespace Tarvenor.CityScene.Gfx;

/// <summary>Keeps a round shadow on its parent's ground level beneath a bone, and shrinks it as the bone rises.</summary>
public sealed class BlobShadow : Component
{
    const float SHRINK_PER_SQUARED_UNIT = 100;

    [Authored] public Transform m_AlignToBone;
    /// <summary>The height above the parent.</summary>
    [Authored] public float m_HeightOffsetZ;
    [Authored] public float m_StandardScale = 90, m_MinimumScale;

    protected override void OnFrame()
    {
        var bone = m_AlignToBone.Position;
        Transform.Position = bone with { Y = Transform.Parent!.Position.Y + m_HeightOffsetZ };
        float scale = m_StandardScale - SHRINK_PER_SQUARED_UNIT * Vector3.DistanceSquared(Transform.Position, bone);
        Transform.LocalScale = new(Math.Max(scale, m_MinimumScale));
    }
}
