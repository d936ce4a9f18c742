using Tarvenor.Ui.Framework.Wording;

namespace Tarvenor.Ui.Screens.Tutorials.Actions;

/// Lets the speaker say a text. Parameter 1 is the end of its key; with "update_text" as parameter 2 only the words of a speaker change who is there.
public sealed class ShowCharacterDialogAction : ITutorialAction
{
    const string TEXT = "base.tutorial", UPDATE_TEXT = "update_text";

    public void PerformAction(TutorialView view, Resp.TutorialAction action) => view.ShowDialog(
        UiTextTools.Localize($"{TEXT}.{action.Text(1)}"), updateOnlyText: action.Text(2).Equals(UPDATE_TEXT, StringComparison.OrdinalIgnoreCase));
}
