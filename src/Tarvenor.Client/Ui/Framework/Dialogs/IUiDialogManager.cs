using Tarvenor.Model.Buildings;

namespace Tarvenor.Ui.Framework.Dialogs;

/// Opens and closes the dialogs, and leads back through them. The open operations answer false if nothing new opened.
/// `closeOthers` replaces what is open; `overrideAddToHistory` leaves the dialog out of the way back.
public interface IUiDialogManager
{
    /// No dialog waits below the open one.
    bool IsStackEmpty { get; }
    bool HasOpenDialogs { get; }
    bool HasOpenFullscreenDialog { get; }
    bool Initialized { get; }
    /// A former dialog is opening again. Screens keep their lists and positions then.
    bool GoingBack { get; }
    /// There was a dialog before the present one.
    bool CanGoBack { get; }

    /// The dialog that fits what the building is doing.
    bool OpenByBuildingState(int slotId, UiActionButtonType action, BuildingsModelChangeType changeType);
    bool OpenByBuildingType(UiBuildingType buildingType, bool closeOthers, bool overrideAddToHistory);
    bool OpenByType(DialogType type, bool closeOthers, bool overrideAddToHistory);
    bool OpenWithParameters(DialogType type, IDialogContext? screenParameters, bool closeOthers, bool overrideAddToHistory);
    /// False while the dialog's scene is not part of the game yet.
    bool Exists(DialogType type);
    /// Whether buildings of this type have a screen of their own.
    bool Exists(UiBuildingType buildingType);

    DialogType GetCurrentDialogType();
    IUiSceneLoader? GetCurrentDialog();
    /// Only if it is this one.
    bool CloseCurrent(DialogType type);
    bool CloseCurrent();
    bool GoBack();
    void CloseAll(bool immediate);
    void OnWmDialogFadeInComplete();
    void OnWmDialogFadeOutComplete();

    void ClearHistory(bool keepLast);
    void RemoveDialogFromHistory(DialogType dialog);
    void RemoveCurrentFromHistoryEntry();
    void RemovePreviousFromHistoryEntry();
    /// The dialog that the way back leads to.
    DialogType GetLastDialogType();
}
