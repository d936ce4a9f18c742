namespace Tarvenor.Ui.Framework.Dialogs;

/// <summary>Base class for the scene of a dialog.</summary>
abstract class DialogScene : WindowScene
{
    protected sealed override void Fill(SceneObject window) => Fill(window, window.OpensAndCloses<UiWmDialog>(dialog =>
    {
        dialog.m_useTopBarCloseButton = dialog.HideEmptyTitle = true;
        dialog.m_disableSceneRendering = this is FullScreenScene;
    }));

    /// <summary>Adds views and controls to the dialog's object. The views are enabled while it is open.</summary>
    protected abstract void Fill(SceneObject screen, UiDialog dialog);
}
