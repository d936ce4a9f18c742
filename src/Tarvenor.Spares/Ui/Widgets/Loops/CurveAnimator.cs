namespace Tarvenor.Ui.Widgets.Loops;

/// <summary>Base class for components that sample curves from 0 to 1 in an endless loop.</summary>
public abstract class CurveAnimator : Component
{
    /// <summary>The default of the subclasses' curves.</summary>
    protected static readonly Curve s_ramp = Curve.Linear(0, 0, 1, 1);

    /// <summary>Loops per second.</summary>
    [Authored] public float m_animSpeed = 0.1f;
    float m_samplePos;

    protected abstract void Apply(float samplePos);

    protected sealed override void OnFrame()
    {
        m_samplePos = Maths.Repeat(m_samplePos + Time.Delta * m_animSpeed, 1);
        Apply(m_samplePos);
    }
}
