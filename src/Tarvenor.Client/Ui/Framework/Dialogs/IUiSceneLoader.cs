namespace Tarvenor.Ui.Framework.Dialogs;

/// The place of a dialog whose scene is loaded when it is first needed.
public interface IUiSceneLoader
{
    bool Loaded { get; }
    bool Loading { get; }
    UiDialog? Dialog { get; }
    bool IsFullscreen { get; }
    bool IsOpen { get; }
    bool AddDialogToHistory { get; }
    bool AddDialogToStack { get; }
    string SceneName { get; }
    SceneObject Scenode { get; }

    void Open(IDialogContext? context, bool immediate);
    /// False if there was nothing that had to close.
    bool Close(bool immediate);
    T? GetComponent<T>() where T : class;
    T? GetComponentInChildren<T>() where T : class;
    void GetComponentsInChildren<T>(List<T> components) where T : class;
}
