namespace Tarvenor.Ui.Screens.Tutorials.Actions;

/// <summary>Clears the selection and closes open dialogs, like a click on empty ground.</summary>
public sealed class ResetCameraAction : ITutorialAction
{
    public void PerformAction(TutorialView view, Resp.TutorialAction action)
    {
        view.m_scenePicker.CallbackScenodePicked?.Invoke(null);
        TutorialView.DialogManager?.CloseAll(immediate: false);
    }
}
