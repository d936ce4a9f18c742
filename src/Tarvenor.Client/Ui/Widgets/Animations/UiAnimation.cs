/*
 * Plays one `UiAnimationConfig` on one object by evaluating its curves at a time from 0 to 1. The
 * public start methods all end in `Start`, which stores the object and the two ends of the way,
 * looks up only the components that the configuration uses, and then starts the clock of the base
 * class. From then on `Process` in the base class drives `SetAnimationState`, and `StopAnimation`
 * lets go of the object. Instances are reused, so `Start` must set every field that an earlier
 * animation may have left behind.
 */
using Tarvenor.Ui.Framework.Styles;

namespace Tarvenor.Ui.Widgets.Animations;

/// <summary>Moves one thing, or a copy of it that flies to a target, along the curves of its configuration.</summary>
public sealed class UiAnimation : UiAnimationBase
{
    SceneObject? m_currentObject;
    /// <summary>
    /// Read once at the start, whereas the position of `m_posDest` is read at each move, so a
    /// flight follows a target that moves.
    /// </summary>
    Vector3 m_posSource;
    Transform? m_posDest;
    Graphic? m_graphic;
    Color m_initialColor;
    CanvasGroup? m_canvasGroup;
    UiAnimationConfig? m_config;
    bool m_destroyObjectAtEnd;

    public bool IsOverlappingInSequence => m_config is { m_overlapInSequence: true };
    public SceneObject? GetCurrentObject() => m_currentObject;

    /// <summary>Animates the object in place.</summary>
    public void StartAnimation(SceneObject thing, UiAnimationConfig config, float delay, float durationModifier, bool destroyAtEnd) =>
        Start(thing, thing.Transform, thing.Transform, null, config, delay, durationModifier, destroyAtEnd);

    /// <summary>Animates a clone that the caller has made. Returns false if the parent is inactive; the animation is then completed immediately.</summary>
    public bool StartAnimationOfCloned(SceneObject clone, Transform source, Transform target, SceneObject parent,
        UiAnimationConfig config, float delay, float durationModifier, bool destroyAtEnd) =>
        Start(clone, source, target, parent, config, delay, durationModifier, destroyAtEnd);

    /// <summary>Clones the source, and places the clone on it in the same frame.</summary>
    public bool CloneAndStartAnimation(Transform source, Transform target, SceneObject parent, UiAnimationConfig config,
        float delay, float durationModifier, bool destroyAtEnd, out SceneObject clone)
    {
        // If this instance still holds an object that it must destroy at the end, that happens
        // here, before `Start` overwrites the reference.
        StopAnimation();
        clone = Life.Clone(source.SceneObject, parent.Transform);
        if (source is RectTransform { Size: var size })
        {
            // With both anchors in one point the size no longer depends on the parent, which may
            // be larger or smaller than the source's own parent.
            clone.Rect!.AnchorMin = clone.Rect.AnchorMax = new(0.5f);
            clone.Rect.SetSize(size);
        }
        bool started = Start(clone, source, target, parent, config, delay, durationModifier, destroyAtEnd);
        // The base class sets no state until the delay is over, so without this the clone would
        // not be placed until then. After a refused start `m_currentObject` is already null and
        // must not be moved.
        if (started) Move(0);
        return started;
    }

    public static void CheckParticleSystem(UiAnimationConfig config)
    {
        if (!config.m_useParticleSystems) return;
        foreach (var particles in config.m_particleSystems)
        {
            if (config.m_particleSystemsOn) particles.Play();
            else particles.Stop();
        }
    }

    /// <summary>The colour of the graphic's style, if it has one. The graphic itself may still have the colour of an earlier animation.</summary>
    internal static Color ColorAtRest(Graphic graphic) => (graphic.Get<UiSkin>()?.m_style as UiGraphicStyle)?.Color ?? graphic.Color;

    public override void SetAnimationState(float time)
    {
        if (!m_currentObject.Exists() || m_config is not { } config) return;
        Move(time);
        var transform = m_currentObject!.Transform;
        if (config.m_useScale) transform.LocalScale = new(config.m_scale.Evaluate(time));
        if (m_canvasGroup.Exists()) m_canvasGroup!.Alpha = config.m_alpha.Evaluate(time);
        // For a channel with source 0.2, target 0.8 and a curve value of 0.5 this gives 0.2 + 0.6
        // * 0.5 = 0.5. An additive animation on a graphic whose own value is 0.3 ends up at 0.8.
        if (m_graphic.Exists())
            m_graphic!.Color = config.m_colorSource + (config.m_colorTarget - config.m_colorSource) * config.m_colorCurve.Evaluate(time) + m_initialColor;
        if (config.m_useRotation) transform.Rotation = Maths.FromAngles(new(0, 0, config.m_rotationZ.Evaluate(time)));
    }

    /// <summary>
    /// Leaves the object in the state it has reached, unless it is to be destroyed. The flag is
    /// cleared, so a second call destroys nothing.
    /// </summary>
    public override void StopAnimation()
    {
        base.StopAnimation();
        if (m_destroyObjectAtEnd) Life.Destroy(m_currentObject);
        m_currentObject = null;
        m_posDest = null;
        m_canvasGroup = null;
        m_graphic = null;
        m_destroyObjectAtEnd = false;
    }

    bool Start(SceneObject thing, Transform source, Transform target, SceneObject? parent,
        UiAnimationConfig config, float delay, float durationModifier, bool destroyAtEnd)
    {
        m_currentObject = thing;
        m_config = config;
        m_destroyObjectAtEnd = destroyAtEnd;
        m_posSource = source.Position;
        m_posDest = target;
        m_graphic = config.m_useColor ? thing.GetInChildren<Graphic>() : null;
        // Uses the colour at rest, because the current one may already contain an animated part,
        // which would be added again with each replay.
        m_initialColor = config.m_useColorAdditive && m_graphic != null ? ColorAtRest(m_graphic) : Color.Clear;
        m_canvasGroup = config.m_useAlpha ? thing.GetOrAdd<CanvasGroup>() : null;
        // Under an inactive parent the object gets its final state at once, and is destroyed if
        // `destroyAtEnd` is set. Sounds and particle systems are not started. An animation in
        // place passes no parent and skips this check.
        if (parent is { ActiveInHierarchy: false })
        {
            CompleteImmediately();
            return false;
        }
        StartTime(config, delay, durationModifier);
        CheckParticleSystem(config);
        return true;
    }

    void Move(float time)
    {
        if (!m_config!.m_usePosition) return;
        var transform = m_currentObject!.Transform;
        float x = m_config.m_movementX.Evaluate(time), y = m_config.m_movementY.Evaluate(time);
        if (m_config.m_positionIsRectTransform)
        {
            ((RectTransform)transform).AnchoredPosition = new(x, y);
            return;
        }
        var target = m_posDest.OrNone()?.Position ?? transform.Position;
        // The depth has no curve and follows the time itself. From (0, 0, 0) to (100, 40, 10),
        // with curve values 0.5 and 0.25 at time 0.4, the result is (50, 10, 4).
        transform.Position = m_posSource + (target - m_posSource) * new Vector3(x, y, time);
    }
}
