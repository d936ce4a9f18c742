/*
 * Blocks input and requests the palace overlay, then searches in each frame until the view returns
 * it. The finish signal hides it.
 */
namespace Tarvenor.Ui.Screens.Tutorials.Searches;

/// <summary>Shows the overlay for the palace's new level until the step ends.</summary>
public sealed class PalaceLevelUpgradeAction : SearchingAction
{
    public override void PerformAction(TutorialView view, Resp.TutorialAction action)
    {
        TutorialFinishAllActionsSignal.AddOnce(HideOverlay);
        view.BlockAllInput(showClickCatcherWithColor: false);
        TutorialView.ShowPalaceUpgradeOverlay(show: true);
        base.PerformAction(view, action);
    }

    /// <summary>
    /// Despite its name, the view's method returns an object and not a bool; null keeps the search
    /// going.
    /// </summary>
    protected override SceneObject? SearchElement(TutorialView view, Resp.TutorialAction action) => view.IsPalaceUpgradeLoaded()?.SceneObject;

    static void HideOverlay() => TutorialView.ShowPalaceUpgradeOverlay(show: false);
}
