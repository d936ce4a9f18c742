namespace Tarvenor.Ui.Screens.Tutorials.Searches;

/// Finds a control by its id.
public sealed class SearchButtonAction : SearchingAction
{
    protected override SceneObject? SearchElement(TutorialView view, Resp.TutorialAction action) => view.GetButton(action.@params);
}
