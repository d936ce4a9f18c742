namespace Tarvenor.Ui.Widgets.Animations;

/// <summary>Plays the configurations on an object one step after the other.</summary>
public class UiAnimationController : UiAnimationControllerBase
{
    public delegate void AnimationFinishedDelegate(UiAnimationController controller);

    /// <summary>Seconds.</summary>
    internal const float MINIMUM_DURATION = 0.001f;
    const float FAST_FORWARD_DURATION = 0.01f, NO_TIME = -1;

    /// <summary>The object that holds the configurations; this one if null.</summary>
    [Authored] public SceneObject? m_optionalAnimationListObject;
    /// <summary>Captures the values of all animated objects, so that `Restore` can reset them.</summary>
    [Authored] public bool m_restorable;
    [Authored] public bool m_restoreOnPlay, m_restoreOnStop;
    [Authored] public bool m_autoStart, m_autoRestart;
    /// <summary>Follows the game time, so that all such controllers move in step.</summary>
    [Authored] public bool m_useGlobalTime;

    List<AnimationStep>? m_animations;
    Dictionary<SceneObject, UiAnimationCaptureState>? m_restore;
    int m_currentStep, m_fastForwardSteps;
    float m_fullDuration, m_lastTime = NO_TIME;

    public AnimationFinishedDelegate? m_animationFinishedDelegate { get; set; }

    /// <param name="fastForwardSteps">The number of first steps that are played almost instantly.</param>
    public virtual void Play(int fastForwardSteps = 0)
    {
        CollectAnimations();
        m_lastTime = NO_TIME;
        StopAllAnimations(completeImmediately: true);
        (m_currentStep, m_fastForwardSteps) = (0, fastForwardSteps);
        if (m_restoreOnPlay) Restore();
        PlayNextAnimation();
    }

    public virtual void Stop(bool restore)
    {
        m_currentStep = 0;
        StopAllAnimations(completeImmediately: true);
        if (restore) Restore();
    }

    /// <summary>Flies a clone of this object to the target, with the first configuration.</summary>
    public SceneObject FlyTo(SceneObject target, SceneObject temporaryParent, bool destroyAtEnd)
    {
        CollectAnimations();
        StopAllAnimations(completeImmediately: true);
        m_currentStep = m_animations!.Count;        // behind the flight comes nothing
        if (m_restoreOnPlay) Restore();
        return CloneAndAddAnimation(temporaryParent, target.Transform, Transform, m_animations[0].m_animations[0], 0, 0, destroyAtEnd);
    }

    public void Restore()
    {
        if (m_restore == null) return;
        foreach (var state in m_restore.Values) state.Restore();
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        CollectAnimations();
        if (m_autoStart) Play();
    }

    protected override void OnNonOverlappingAnimationsPlayed() => PlayNextAnimation();

    protected override float GetTimeDelta()
    {
        if (!m_useGlobalTime || m_fullDuration == 0) return base.GetTimeDelta();
        float phase = (float)(Time.Now % m_fullDuration), last = m_lastTime;
        m_lastTime = phase;
        return last == NO_TIME ? phase : phase - last;
    }

    void PlayNextAnimation()
    {
        if (m_currentStep >= m_animations!.Count)
        {
            Finish();
            return;
        }
        bool fast = m_fastForwardSteps > 0;
        if (fast) m_fastForwardSteps--;
        foreach (var config in m_animations[m_currentStep].m_animations)
        {
            config.m_duration = Math.Max(config.m_duration, MINIMUM_DURATION);
            AddAnimation(config.m_optionalTargetGameObject.OrNone() ?? SceneObject, config, 0,
                fast ? FAST_FORWARD_DURATION - config.m_duration : 0, destroyAtEnd: false);
        }
        m_currentStep++;
    }

    void Finish()
    {
        m_animationFinishedDelegate?.Invoke(this);
        m_currentStep = 0;
        if (m_restoreOnStop) Restore();
        if (m_autoRestart && m_animations!.Count > 0) Play();
    }

    /// <summary>Builds the steps once. Configurations that are enabled or disabled later have no effect.</summary>
    void CollectAnimations()
    {
        if (m_animations != null) return;
        Layouts.CompleteNow();              // a new screen has not placed its parts yet
        m_animations = AnimationStep.Collect(m_optionalAnimationListObject.OrNone() ?? SceneObject);
        m_fullDuration = m_animations.Sum(s => s.m_duration);
        if (m_restorable) CreateRestore(m_animations);
    }

    void CreateRestore(List<AnimationStep> steps)
    {
        m_restore = [];
        foreach (var config in steps.SelectMany(s => s.m_animations))
        {
            var thing = config.m_optionalTargetGameObject.OrNone() ?? SceneObject;
            if (!m_restore.TryGetValue(thing, out var state)) m_restore[thing] = state = new(thing);
            state.Capture(config);
        }
    }
}
