namespace Tarvenor.Ui.Screens.Tutorials.Actions;

/// Blocks all clicks.
public sealed class BlockAllInputAction : ITutorialAction
{
    public void PerformAction(TutorialView view, Resp.TutorialAction action) => view.BlockAllInput(showClickCatcherWithColor: false);
}
