namespace Tarvenor.Ui.Screens.Tutorials.Actions;

/// Keeps the player from clicking anything.
public sealed class BlockAllInputAction : ITutorialAction
{
    public void PerformAction(TutorialView view, Resp.TutorialAction action) => view.BlockAllInput(showClickCatcherWithColor: false);
}
