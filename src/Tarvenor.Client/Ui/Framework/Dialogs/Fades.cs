using static Tarvenor.Ui.Framework.Dialogs.UiOpenCloseAnimator;

namespace Tarvenor.Ui.Framework.Dialogs;

/// How everything that pops up comes and goes: it fades, and rises a little.
public static class Fades
{
    const float SECONDS = 0.18f, SMALLER = 0.97f;
    const string COMING = "Coming", GOING = "Going";

    static AnimatorController Controller { get; } = new AnimatorController("Fades")
        .Add(HIDDEN_STATE, Still(0, SMALLER), 1, () => new DispatchHiddenStateReached())
        .Add(COMING, Move(0, 1, SMALLER, 1))
        .Add(NORMAL_STATE, Still(1, 1), 1, () => new DispatchNormalStateReached())
        .Add(GOING, Move(1, 0, 1, SMALLER))
        .GoFromAny(NORMAL_STATE, When.Trigger(TRIGGER_NORMAL))
        .Go(HIDDEN_STATE, COMING, When.Trigger(TRIGGER_FADE_IN))
        .Go(GOING, COMING, When.Trigger(TRIGGER_FADE_IN))
        .GoAtEnd(COMING, NORMAL_STATE)
        .Go(NORMAL_STATE, GOING, When.Trigger(TRIGGER_FADE_OUT))
        .Go(COMING, GOING, When.Trigger(TRIGGER_FADE_OUT))
        .GoAtEnd(GOING, HIDDEN_STATE);

    /// Makes the object one that opens and closes. It is hidden until then.
    public static T OpensAndCloses<T>(this SceneObject o, Action<T>? authored = null) where T : UiOpenCloseAnimator, new()
    {
        o.GetOrAdd<CanvasGroup>();
        o.Add<Animator>(a => a.Controller = Controller);
        return o.Add(authored);
    }

    static AnimationClip Still(float alpha, float scale) => Make(0, Curve.Constant(alpha), Curve.Constant(scale));
    static AnimationClip Move(float alpha, float toAlpha, float scale, float toScale) =>
        Make(SECONDS, Curve.EaseInOut(0, alpha, SECONDS, toAlpha), Curve.EaseInOut(0, scale, SECONDS, toScale));

    static AnimationClip Make(float length, Curve alpha, Curve scale) => new AnimationClip("Fade", length)
        .Track<CanvasGroup>("", alpha, static (group, value) => group.Alpha = value)
        .Track<SceneObject>("", scale, static (o, value) => o.Transform.LocalScale = new(value, value, 1));
}
