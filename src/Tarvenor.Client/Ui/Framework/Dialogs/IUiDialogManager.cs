namespace Tarvenor.Ui.Framework.Dialogs;

/// Opens and closes the dialogs, and leads back through them.
public interface IUiDialogManager
{
    bool HasOpenDialogs { get; }
    bool OpenByType(DialogType type, bool closeOthers, bool overrideAddToHistory);
    bool OpenWithParameters(DialogType type, IDialogContext? screenParameters, bool closeOthers, bool overrideAddToHistory);
    bool CloseCurrent();
    bool GoBack();
    void CloseAll(bool immediate);
}
