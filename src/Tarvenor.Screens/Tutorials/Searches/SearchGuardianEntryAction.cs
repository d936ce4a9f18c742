/*
 * Looks up parameter 0 in the guardian grid in each frame until ScrollTo returns an object.
 */
namespace Tarvenor.Ui.Screens.Tutorials.Searches;

/// <summary>Finds a guardian in the pit.</summary>
public sealed class SearchGuardianEntryAction : SearchingAction
{
    protected override SceneObject? SearchElement(TutorialView view, Resp.TutorialAction action) =>
        view.ScrollTo(view.GuardianGrid?.GetEntryAndIndexIfVisible(action.Text(0)).Entry?.SceneObject);
}
