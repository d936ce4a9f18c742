namespace Tarvenor.Ui.Framework.Dialogs;

/// Opens and closes the dialogs, and leads back through them.
public interface IUiDialogManager
{
    bool HasOpenDialogs { get; }
    /// There was a dialog before the present one.
    bool CanGoBack { get; }
    bool OpenByType(DialogType type, bool closeOthers, bool overrideAddToHistory);
    bool OpenWithParameters(DialogType type, IDialogContext? screenParameters, bool closeOthers, bool overrideAddToHistory);
    bool CloseCurrent();
    bool GoBack();
    void CloseAll(bool immediate);
}
