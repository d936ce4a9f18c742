using Tarvenor.Ui.Framework.Wording;

namespace Tarvenor.Ui.Screens.Tutorials.Actions;

/// <summary>Shows a text of the speaker. Parameter 1 is the end of the text key.
/// With "update_text" as parameter 2, only the text of a visible speaker changes.</summary>
public sealed class ShowCharacterDialogAction : ITutorialAction
{
    const string TEXT = "base.tutorial", UPDATE_TEXT = "update_text";

    public void PerformAction(TutorialView view, Resp.TutorialAction action) => view.ShowDialog(
        UiTextTools.Localize($"{TEXT}.{action.Text(1)}"), updateOnlyText: action.Text(2).Equals(UPDATE_TEXT, StringComparison.OrdinalIgnoreCase));
}
