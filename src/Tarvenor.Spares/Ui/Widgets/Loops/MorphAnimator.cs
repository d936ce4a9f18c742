namespace Tarvenor.Ui.Widgets.Loops;

/// <summary>Drives the blend shapes of the skinned renderer on the same object, one curve per shape.</summary>
public sealed class MorphAnimator : CurveAnimator
{
    [Authored] public Curve[] m_morphCurves = [];
    SkinnedRenderer m_skinnedMeshRenderer;
    int m_blendShapeCount;

    public void FindComponents() => m_skinnedMeshRenderer = Get<SkinnedRenderer>()!;

    /// <summary>Call it after exchanging the mesh or the curves.</summary>
    public void UpdateBlendShapeCount() => m_blendShapeCount = Math.Min(m_skinnedMeshRenderer.SharedMesh?.BlendShapeCount ?? 0, m_morphCurves.Length);

    protected override void OnWake()
    {
        FindComponents();
        UpdateBlendShapeCount();
    }

    protected override void Apply(float samplePos)
    {
        for (int i = 0; i < m_blendShapeCount; i++) m_skinnedMeshRenderer.SetBlendWeight(i, m_morphCurves[i].Evaluate(samplePos));
    }
}
