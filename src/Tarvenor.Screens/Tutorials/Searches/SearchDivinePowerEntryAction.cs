namespace Tarvenor.Ui.Screens.Tutorials.Searches;

/// <summary>Finds a divine power in its temple.</summary>
public sealed class SearchDivinePowerEntryAction : SearchingAction
{
    protected override SceneObject? SearchElement(TutorialView view, Resp.TutorialAction action) => view.ScrollTo(view.GetButton(action.@params));
}
