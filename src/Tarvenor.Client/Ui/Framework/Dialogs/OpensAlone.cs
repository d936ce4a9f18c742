namespace Tarvenor.Ui.Framework.Dialogs;

/// <summary>Opens the windows on its canvas when the scene is opened alone. In the game, the scene loader does that.</summary>
public sealed class OpensAlone : Component
{
    /// <summary>Runs before the windows open, to set the selection.</summary>
    [Authored] public Action? Prepare;
    /// <summary>Supplies the context that the windows are opened with.</summary>
    [Authored] public Func<IDialogContext?>? OpenWith;
    /// <summary>Runs after the windows have opened, to fill them.</summary>
    [Authored] public Action? Fill;

    protected override void OnFirstFrame()
    {
        if (UiSceneLoader.LoadingCount > 0) return;
        Prepare?.Invoke();
        for (int i = 0; i < Transform.ChildCount; i++) Transform.Child(i).Get<UiOpenCloseAnimator>()?.Open(OpenWith?.Invoke(), immediate: true);
        Fill?.Invoke();
    }
}
