namespace Tarvenor.Ui.Screens.Tutorials.Actions;

/// Leaves whatever is chosen and open, as a tap on empty ground does.
public sealed class ResetCameraAction : ITutorialAction
{
    public void PerformAction(TutorialView view, Resp.TutorialAction action)
    {
        view.m_scenePicker.CallbackScenodePicked?.Invoke(null);
        TutorialView.DialogManager?.CloseAll(immediate: false);
    }
}
