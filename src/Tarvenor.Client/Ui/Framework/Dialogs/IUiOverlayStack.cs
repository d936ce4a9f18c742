namespace Tarvenor.Ui.Framework.Dialogs;

/// <summary>The open overlays, each kind at most once.</summary>
public interface IUiOverlayStack
{
    bool IsEmpty { get; }
    void Push(OverlayType overlayType, IDialogContext? context);
    void Pop();
    void PopAll();
    void Close(OverlayType overlayType, bool immediate);
    /// <summary>Closes what was opened above the dialog, except for news.</summary>
    void CloseAbove(IUiSceneLoader dialog, bool immediate);
    bool IsOpen(OverlayType type);
    /// <summary>Registers an animator whose "start" state plays when the player clicks outside of the overlay.</summary>
    void AddFlashAnimator(Animator animator);
    void RemoveFlashAnimator(Animator animator);
}
