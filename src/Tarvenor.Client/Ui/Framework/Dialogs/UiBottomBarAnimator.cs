namespace Tarvenor.Ui.Framework.Dialogs;

/// The bottom bar comes and goes like everything else, but its hidden state tells of itself under another name.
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
