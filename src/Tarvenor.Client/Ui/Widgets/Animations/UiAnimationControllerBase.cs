/*
 * Owns a list of running animations, taken from a pool that all controllers share, and advances
 * them in `OnFrame`. The add methods raise the configuration's start event and put the animation
 * on the list; it returns to the pool when it ends or is stopped. Once only overlapping animations
 * are left, `OnNonOverlappingAnimationsPlayed` lets a derived class start its next step.
 */
using Tarvenor.Core;
using Tarvenor.Ui.Framework.Views;

namespace Tarvenor.Ui.Widgets.Animations;

/// <summary>Advances its running animations once per frame.</summary>
public class UiAnimationControllerBase : UiView
{
    static readonly ObjectPool<UiAnimation> s_animationPool = new(ObjectPoolType.AutoExpand);

    readonly List<UiAnimation> m_runningAnimations = new(4);

    public bool IsPlaying => m_runningAnimations.Count > 0;

    /// <summary>Animates the object itself.</summary>
    public void AddAnimation(SceneObject thing, UiAnimationConfig config, float delay, float durationModifier, bool destroyAtEnd)
    {
        var animation = s_animationPool.GetObject()!;
        animation.StartAnimation(thing, config, delay, durationModifier, destroyAtEnd);
        m_runningAnimations.Add(animation);
        Tell(config);
    }

    /// <summary>Animates a clone that the caller has made. Returns null if the controller is inactive and the animation was completed immediately.</summary>
    public UiAnimation? AddAnimationOfCloned(SceneObject clone, Transform target, Transform source,
        UiAnimationConfig config, float delay, float durationModifier, bool destroyAtEnd)
    {
        // Raised before the start, so listeners are told even if the animation is then completed
        // at once.
        Tell(config);
        var animation = s_animationPool.GetObject()!;
        return Keep(animation, animation.StartAnimationOfCloned(clone, source, target, SceneObject, config, delay, durationModifier, destroyAtEnd))
            ? animation
            : null;
    }

    /// <summary>Flies a clone of the source to the target, and returns the clone.</summary>
    public SceneObject CloneAndAddAnimation(Transform target, Transform source, UiAnimationConfig config,
        float delay, float durationModifier, bool destroyAtEnd) =>
        CloneAndAddAnimation(SceneObject, target, source, config, delay, durationModifier, destroyAtEnd);

    /// <summary>
    /// If the temporary parent is inactive and `destroyAtEnd` is set, the returned clone has
    /// already been passed to `Life.Destroy`.
    /// </summary>
    public SceneObject CloneAndAddAnimation(SceneObject temporaryParent, Transform target, Transform source,
        UiAnimationConfig config, float delay, float durationModifier, bool destroyAtEnd)
    {
        Tell(config);
        var animation = s_animationPool.GetObject()!;
        Keep(animation, animation.CloneAndStartAnimation(source, target, temporaryParent, config, delay, durationModifier, destroyAtEnd, out var clone));
        return clone;
    }

    public virtual void StopAllAnimations(bool completeImmediately)
    {
        foreach (var animation in m_runningAnimations)
        {
            if (completeImmediately) animation.CompleteImmediately();
            else animation.StopAnimation();
            s_animationPool.AddObject(animation);
        }
        m_runningAnimations.Clear();
    }

    /// <summary>Ends the animations that wait for the player at their end.</summary>
    public virtual void ContinueWaitingAnimations()
    {
        // This also reaches animations that are still moving: they then finish without waiting.
        foreach (var animation in m_runningAnimations) animation.Continue();
    }

    protected virtual float GetTimeDelta() => Time.Delta;

    /// <summary>Called while none but overlapping animations are running.</summary>
    protected virtual void OnNonOverlappingAnimationsPlayed() { }

    protected override void OnFrame()
    {
        // Asked for even when nothing runs, because an override may remember the time of its last
        // call; otherwise the next difference would span the idle frames.
        float dt = GetTimeDelta();
        if (!IsPlaying) return;
        bool waits = false;
        for (int i = 0; i < m_runningAnimations.Count;)
        {
            var animation = m_runningAnimations[i];
            if (animation.Process(dt))
            {
                // The next animation moves into this index, so `i` stays: if B ends in A, B, C,
                // then C is at 1 and is processed next.
                m_runningAnimations.RemoveAt(i);
                s_animationPool.AddObject(animation);
                continue;
            }
            waits |= !animation.IsOverlappingInSequence;
            i++;
        }
        // Called only after the loop, since the override may add animations to the list or clear
        // it. It is called again in each frame in which only overlapping animations remain.
        if (!waits) OnNonOverlappingAnimationsPlayed();
    }

    /// <summary>
    /// An animation that did not start has already let go of its object, so it can go straight back
    /// to the pool.
    /// </summary>
    bool Keep(UiAnimation animation, bool started)
    {
        if (started) m_runningAnimations.Add(animation);
        else s_animationPool.AddObject(animation);
        return started;
    }

    static void Tell(UiAnimationConfig config)
    {
        if (config.m_useEvent) config.m_event.Invoke();
    }
}
