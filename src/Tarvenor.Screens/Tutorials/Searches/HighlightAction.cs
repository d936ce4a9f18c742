namespace Tarvenor.Ui.Screens.Tutorials.Searches;

/// <summary>Shows the arrow at an element once it is found.</summary>
public sealed class HighlightAction : ITutorialAction
{
    readonly SearchingAction m_searchingAction;
    readonly bool m_isUi;

    /// <param name="isUi">False for an object in the city.</param>
    public HighlightAction(SearchingAction searchingAction, bool isUi)
    {
        (m_searchingAction, m_isUi) = (searchingAction, isUi);
        searchingAction.OnFoundCallback += OnFound;
    }

    public void PerformAction(TutorialView view, Resp.TutorialAction action) => m_searchingAction.PerformAction(view, action);

    void OnFound(SceneObject element, TutorialView view, int angle) => view.Highlight(element, m_isUi, angle);
}
