namespace Tarvenor.Ui.Widgets.Animations;

/// <summary>The settings of an animation of position, scale, alpha, colour and rotation. All curves run from 0 to 1.
/// The configurations on one object are the steps of its controller, in their order.</summary>
public sealed class UiAnimationConfig : UiAnimationConfigBase
{
    /// <summary>A step of its own; without a duration it only ends the step before.</summary>
    [Authored] public bool m_isStep;
    /// <summary>The next step does not wait for it.</summary>
    [Authored] public bool m_overlapInSequence;

    /// <summary>The fraction of the way to the target, or anchored positions if `m_positionIsRectTransform` is set.</summary>
    [Authored] public Curve m_movementX = Curve.Linear(0, 0, 1, 1), m_movementY = Curve.Linear(0, 0, 1, 1);
    [Authored] public Curve m_scale = Curve.Constant(1), m_alpha = Curve.Constant(1), m_colorCurve = Curve.Linear(0, 0, 1, 1);
    /// <summary>Degrees.</summary>
    [Authored] public Curve m_rotationZ = Curve.Constant(0);
    [Authored] public Color m_colorSource, m_colorTarget;

    [Authored] public bool m_useAlpha = true, m_usePosition = true, m_useScale = true;
    [Authored] public bool m_useColor, m_useRotation;
    [Authored] public bool m_positionIsRectTransform;
    /// <summary>Adds the animated colour to the object's own.</summary>
    [Authored] public bool m_useColorAdditive;

    /// <summary>Particle systems that are played or stopped when the animation starts.</summary>
    [Authored] public ParticleSystem[] m_particleSystems = [];
    [Authored] public bool m_useParticleSystems, m_particleSystemsOn;
    /// <summary>Raised when the animation starts, and when the captured values are restored.</summary>
    [Authored] public AuthoredEvent m_event = new(), m_restoreEvent = new();
    [Authored] public bool m_useEvent, m_useRestoreEvent;
}
