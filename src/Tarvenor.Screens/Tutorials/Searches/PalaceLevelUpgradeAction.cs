namespace Tarvenor.Ui.Screens.Tutorials.Searches;

/// <summary>Shows the overlay for the palace's new level until the step ends.</summary>
public sealed class PalaceLevelUpgradeAction : SearchingAction
{
    TutorialView? m_view;

    public override void PerformAction(TutorialView view, Resp.TutorialAction action)
    {
        m_view = view;
        TutorialFinishAllActionsSignal.AddOnce(HideOverlay);
        view.BlockAllInput(showClickCatcherWithColor: false);
        view.ShowPalaceUpgradeOverlay(show: true);
        base.PerformAction(view, action);
    }

    protected override SceneObject? SearchElement(TutorialView view, Resp.TutorialAction action) => view.IsPalaceUpgradeLoaded()?.SceneObject;

    void HideOverlay() => m_view.OrNone()?.ShowPalaceUpgradeOverlay(show: false);
}
