namespace Tarvenor.Ui.Framework.Dialogs;

/// The scene of a dialog.
abstract class DialogScene : WindowScene
{
    protected sealed override void Fill(SceneObject window) => Fill(window, window.OpensAndCloses<UiWmDialog>(dialog => dialog.m_useTopBarCloseButton = true));

    /// Puts views and parts on the object that opens. They are on while it is open.
    protected abstract void Fill(SceneObject screen, UiDialog dialog);
}
