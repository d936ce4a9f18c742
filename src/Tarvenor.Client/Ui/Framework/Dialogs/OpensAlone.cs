namespace Tarvenor.Ui.Framework.Dialogs;

/// Opens the windows on its canvas when the scene is opened alone. In the game, the scene loader does that.
public sealed class OpensAlone : Component
{
    /// Runs before the windows open, to set the selection.
    [Authored] public Action? Prepare;
    /// Supplies the context that the windows are opened with.
    [Authored] public Func<IDialogContext?>? OpenWith;
    /// Runs after the windows have opened, to fill them.
    [Authored] public Action? Fill;

    protected override void OnFirstFrame()
    {
        if (UiSceneLoader.LoadingCount > 0) return;
        Prepare?.Invoke();
        for (int i = 0; i < Transform.ChildCount; i++) Transform.Child(i).Get<UiOpenCloseAnimator>()?.Open(OpenWith?.Invoke(), immediate: true);
        Fill?.Invoke();
    }
}
