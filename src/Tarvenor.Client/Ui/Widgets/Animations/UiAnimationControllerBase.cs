using Tarvenor.Core;
using Tarvenor.Ui.Framework.Views;

namespace Tarvenor.Ui.Widgets.Animations;

/// Runs animations, once a frame. It rests while there are none.
public class UiAnimationControllerBase : UiView
{
    static readonly ObjectPool<UiAnimation> s_animationPool = new(ObjectPoolType.AutoExpand);

    readonly List<UiAnimation> m_runningAnimations = new(4);

    public bool IsPlaying => m_runningAnimations.Count > 0;

    /// On the thing itself.
    public void AddAnimation(SceneObject thing, UiAnimationConfig config, float delay, float durationModifier, bool destroyAtEnd)
    {
        var animation = s_animationPool.GetObject()!;
        animation.StartAnimation(thing, config, delay, durationModifier, destroyAtEnd);
        m_runningAnimations.Add(animation);
        Tell(config);
    }

    /// Of a copy that the caller has made. None when it was over at once, because nobody could see it.
    public UiAnimation? AddAnimationOfCloned(SceneObject clone, Transform target, Transform source,
        UiAnimationConfig config, float delay, float durationModifier, bool destroyAtEnd)
    {
        Tell(config);
        var animation = s_animationPool.GetObject()!;
        return Keep(animation, animation.StartAnimationOfCloned(clone, source, target, SceneObject, config, delay, durationModifier, destroyAtEnd))
            ? animation
            : null;
    }

    /// Lets a copy of the source fly to the target.
    public SceneObject CloneAndAddAnimation(Transform target, Transform source, UiAnimationConfig config,
        float delay, float durationModifier, bool destroyAtEnd) =>
        CloneAndAddAnimation(SceneObject, target, source, config, delay, durationModifier, destroyAtEnd);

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

    /// What waits for the player at its end goes on.
    public virtual void ContinueWaitingAnimations()
    {
        foreach (var animation in m_runningAnimations) animation.Continue();
    }

    protected virtual float GetTimeDelta() => Time.Delta;

    /// Only such animations still run that nobody waits for.
    protected virtual void OnNonOverlappingAnimationsPlayed() { }

    protected override void OnFrame()
    {
        float dt = GetTimeDelta();
        if (!IsPlaying) return;
        bool waits = false;
        for (int i = 0; i < m_runningAnimations.Count;)
        {
            var animation = m_runningAnimations[i];
            if (animation.Process(dt))
            {
                m_runningAnimations.RemoveAt(i);
                s_animationPool.AddObject(animation);
                continue;
            }
            waits |= !animation.IsOverlappingInSequence;
            i++;
        }
        if (!waits) OnNonOverlappingAnimationsPlayed();
    }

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
