namespace Tarvenor.Ui.Screens.Tutorials.Searches;

/// <summary>Finds a control by its id.</summary>
public sealed class SearchButtonAction : SearchingAction
{
    protected override SceneObject? SearchElement(TutorialView view, Resp.TutorialAction action) => view.GetButton(action.@params);
}
