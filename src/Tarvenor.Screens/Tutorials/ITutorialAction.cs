namespace Tarvenor.Ui.Screens.Tutorials;

/// One thing that a step of the tutorial does. Whatever it leaves running ends with `TutorialFinishAllActionsSignal`.
/// Parameters that it cannot read make it throw an `ArgumentException` or a `FormatException`; the view then skips the action.
public interface ITutorialAction
{
    void PerformAction(TutorialView view, Resp.TutorialAction action);
}
