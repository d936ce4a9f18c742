/*
 * Builds the state machine that windows open and close with, and puts it on their objects. Between
 * links four clips into a cycle of hidden, coming, shown and going. Triggers start the two moving
 * states, which pass on by themselves when their clips end, and a fade can be reversed midway. The
 * two resting states carry behaviours that report their arrival. OpensAndCloses adds the animator,
 * with the standard fade unless another controller is given.
 */
using static Tarvenor.Ui.Framework.Dialogs.UiOpenCloseAnimator;

namespace Tarvenor.Ui.Framework.Dialogs;

/// <summary>The standard open and close animation of windows: a fade with a slight scaling.</summary>
public static class Fades
{
    /// <summary>
    /// The window grows from 96 % to full size while it fades in, and shrinks back while it fades
    /// out.
    /// </summary>
    const float SECONDS = 0.18f, SMALLER = 0.96f;
    const string COMING = "Coming", GOING = "Going";

    static AnimatorController Controller { get; } = Between("Fades", Still(0, SMALLER), Move(0, 1, SMALLER, 1), Still(1, 1), Move(1, 0, 1, SMALLER));

    /// <summary>Builds an open/close controller from the clips of its four states.</summary>
    public static AnimatorController Between(
        string name, AnimationClip hidden, AnimationClip coming, AnimationClip shown, AnimationClip going) => new AnimatorController(name)
        .Add(HIDDEN_STATE, hidden, 1, () => new DispatchHiddenStateReached())
        .Add(COMING, coming)
        .Add(NORMAL_STATE, shown, 1, () => new DispatchNormalStateReached())
        .Add(GOING, going)
        .GoFromAny(NORMAL_STATE, When.Trigger(TRIGGER_NORMAL))
        .Go(HIDDEN_STATE, COMING, When.Trigger(TRIGGER_FADE_IN))
        .Go(GOING, COMING, When.Trigger(TRIGGER_FADE_IN))
        .GoAtEnd(COMING, NORMAL_STATE)
        .Go(NORMAL_STATE, GOING, When.Trigger(TRIGGER_FADE_OUT))
        .Go(COMING, GOING, When.Trigger(TRIGGER_FADE_OUT))
        .GoAtEnd(GOING, HIDDEN_STATE);

    /// <summary>Adds an open/close animator to the object, which starts hidden.</summary>
    /// <param name="way">The animation; null for the standard fade.</param>
    public static T OpensAndCloses<T>(this SceneObject o, Action<T>? authored = null, AnimatorController? way = null) where T : UiOpenCloseAnimator, new()
    {
        // The fade clips set the alpha of this group.
        o.GetOrAdd<CanvasGroup>();
        o.Add<Animator>(a => a.Controller = way ?? Controller);
        // Added last, when the group and the animator are already on the object.
        return o.Add(authored);
    }

    /// <summary>
    /// Has no length, as both curves hold a single value.
    /// </summary>
    static AnimationClip Still(float alpha, float scale) => Make(0, Curve.Constant(alpha), Curve.Constant(scale));
    static AnimationClip Move(float alpha, float toAlpha, float scale, float toScale) =>
        Make(SECONDS, Curve.EaseInOut(0, alpha, SECONDS, toAlpha), Curve.EaseInOut(0, scale, SECONDS, toScale));

    static AnimationClip Make(float length, Curve alpha, Curve scale) => new AnimationClip("Fade", length)
        .Track<CanvasGroup>("", alpha, static (group, value) => group.Alpha = value)
        .Track<SceneObject>("", scale, static (o, value) => o.Transform.LocalScale = new(value, value, 1));
}
