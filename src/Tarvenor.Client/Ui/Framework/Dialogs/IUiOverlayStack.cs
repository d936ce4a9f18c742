namespace Tarvenor.Ui.Framework.Dialogs;

/// The open overlays, each kind at most once.
public interface IUiOverlayStack
{
    bool IsEmpty { get; }
    void Push(OverlayType overlayType, IDialogContext? context);
    void Pop();
    void PopAll();
    void Close(OverlayType overlayType, bool immediate);
    bool IsOpen(OverlayType type);
    /// False while the overlay's scene is not part of the game yet.
    bool Exists(OverlayType type);
    /// Its "start" plays when the player taps beside the overlay.
    void AddFlashAnimator(Animator animator);
    void RemoveFlashAnimator(Animator animator);
}
