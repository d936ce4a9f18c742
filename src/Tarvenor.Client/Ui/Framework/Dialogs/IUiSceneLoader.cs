namespace Tarvenor.Ui.Framework.Dialogs;

/// <summary>Loads a dialog's scene when it is first needed, and opens and closes it.</summary>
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
    /// <summary>Returns false if nothing was open.</summary>
    bool Close(bool immediate);
    T? GetComponent<T>() where T : class;
    T? GetComponentInChildren<T>() where T : class;
    void GetComponentsInChildren<T>(List<T> components) where T : class;
}
