namespace Tarvenor.Ui.Framework.Dialogs;

/// <summary>The bottom bar's open/close animator, whose hidden state is reported by a different state behaviour.</summary>
public sealed class UiBottomBarAnimator : UiOpenCloseAnimator
{
    protected override void SetupStateCallbacks(Animator animator)
    {
        base.SetupStateCallbacks(animator);
        List<DispatchFadeInStateReached> hidden = [];
        animator.Behaviours(hidden);
        foreach (var state in hidden) state.OnFadeInStateEnter = () => Reach(OnFadeOutFinished);
    }
}
