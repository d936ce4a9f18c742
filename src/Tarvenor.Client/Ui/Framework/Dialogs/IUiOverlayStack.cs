namespace Tarvenor.Ui.Framework.Dialogs;

/// The open overlays, each kind at most once.
public interface IUiOverlayStack
{
    bool IsEmpty { get; }
    void Push(OverlayType overlayType, IDialogContext? context);
    void Pop();
    void PopAll();
    void Close(OverlayType overlayType, bool immediate);
    /// Closes what was opened above the dialog, except for news.
    void CloseAbove(IUiSceneLoader dialog, bool immediate);
    bool IsOpen(OverlayType type);
    /// Registers an animator whose "start" state plays when the player clicks outside of the overlay.
    void AddFlashAnimator(Animator animator);
    void RemoveFlashAnimator(Animator animator);
}
