namespace Tarvenor.Ui.Screens.Tutorials;

/// <summary>An action of a tutorial step. Everything that it leaves running ends with `TutorialFinishAllActionsSignal`.
/// Throws an `ArgumentException` or a `FormatException` for invalid parameters; the view then skips the action.</summary>
public interface ITutorialAction
{
    void PerformAction(TutorialView view, Resp.TutorialAction action);
}
