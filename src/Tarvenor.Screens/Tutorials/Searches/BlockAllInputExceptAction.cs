using Tarvenor.Ui.Framework.Dialogs;

namespace Tarvenor.Ui.Screens.Tutorials.Searches;

/// <summary>Blocks all input except for one element, once it is found.</summary>
public sealed class BlockAllInputExceptAction : ITutorialAction
{
    readonly SearchingAction m_searchingAction;
    readonly bool m_isUi;

    /// <param name="isUi">False for an object in the city.</param>
    public BlockAllInputExceptAction(SearchingAction searchingAction, bool isUi)
    {
        (m_searchingAction, m_isUi) = (searchingAction, isUi);
        searchingAction.OnFoundCallback += OnFound;
    }

    public void PerformAction(TutorialView view, Resp.TutorialAction action)
    {
        view.BlockAllInput(showClickCatcherWithColor: false);
        m_searchingAction.PerformAction(view, action);
    }

    /// <summary>The celebrations shine, as always. They are overlays, which have darkened all that lies behind them.</summary>
    void OnFound(SceneObject element, TutorialView view, int angle) =>
        view.BlockAllInputExcept(element, m_isUi, showClickCatcherWithColor: element.GetInParents<UiOverlay>() is null or UiDialog);
}
