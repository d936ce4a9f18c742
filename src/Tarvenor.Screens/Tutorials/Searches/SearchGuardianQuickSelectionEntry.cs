using Tarvenor.Ui.Widgets.Buttons;

namespace Tarvenor.Ui.Screens.Tutorials.Searches;

/// <summary>Finds a guardian in the list for the city guardian.</summary>
public sealed class SearchGuardianQuickSelectionEntry : SearchingAction
{
    protected override SceneObject? SearchElement(TutorialView view, Resp.TutorialAction action) =>
        view.ScrollTo(view.GuardianQuickSelection?.GetGuardianByName(action.Text(0))?.GetInChildren<UiButton>()?.SceneObject);
}
