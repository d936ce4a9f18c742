/*
 * Leaves the whole job to the view, without a colour on the click catcher, and keeps no state.
 */
namespace Tarvenor.Ui.Screens.Tutorials.Actions;

/// <summary>Blocks all clicks.</summary>
public sealed class BlockAllInputAction : ITutorialAction
{
    public void PerformAction(TutorialView view, Resp.TutorialAction action) => view.BlockAllInput(showClickCatcherWithColor: false);
}
