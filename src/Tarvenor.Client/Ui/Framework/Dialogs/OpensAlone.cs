namespace Tarvenor.Ui.Framework.Dialogs;

/// On the canvas of a scene: opens what stands on it when the scene is looked at alone. In the game, its loader does.
public sealed class OpensAlone : Component
{
    /// Chooses what the player would have chosen.
    [Authored] public Action? Prepare;
    /// What the game would open it with.
    [Authored] public Func<IDialogContext?>? OpenWith;
    /// Fills what the game would fill.
    [Authored] public Action? Fill;

    protected override void OnFirstFrame()
    {
        if (UiSceneLoader.LoadingCount > 0) return;
        Prepare?.Invoke();
        for (int i = 0; i < Transform.ChildCount; i++) Transform.Child(i).Get<UiOpenCloseAnimator>()?.Open(OpenWith?.Invoke(), immediate: true);
        Fill?.Invoke();
    }
}
