using Tarvenor.Model.Buildings;

namespace Tarvenor.Ui.Framework.Dialogs;

/// <summary>Opens and closes dialogs and keeps their history. The open methods return false if nothing new opened.
/// `closeOthers` replaces the open dialog; `overrideAddToHistory` leaves the new one out of the history.</summary>
public interface IUiDialogManager
{
    /// <summary>True if no dialog is stacked below the open one.</summary>
    bool IsStackEmpty { get; }
    bool HasOpenDialogs { get; }
    bool HasOpenFullscreenDialog { get; }
    bool Initialized { get; }
    /// <summary>True while a dialog is reopening from the history. Screens then keep their lists and scroll positions.</summary>
    bool GoingBack { get; }
    /// <summary>True if the history holds an earlier dialog.</summary>
    bool CanGoBack { get; }
    /// <summary>How many dialogs have been opened so far. A change of scene counts, too, so that the same number means the same place.</summary>
    int Openings { get; }

    /// <summary>Opens the dialog that fits the building's current state.</summary>
    bool OpenByBuildingState(int slotId, UiActionButtonType action, BuildingsModelChangeType changeType);
    bool OpenByBuildingType(UiBuildingType buildingType, bool closeOthers, bool overrideAddToHistory);
    bool OpenByType(DialogType type, bool closeOthers, bool overrideAddToHistory);
    bool OpenWithParameters(DialogType type, IDialogContext? screenParameters, bool closeOthers, bool overrideAddToHistory);

    /// <summary>`Building` for each screen that was entered through its building. Some of them, such as the alliance's, are also dialogs:
    /// ask `IsCurrent` for those.</summary>
    DialogType GetCurrentDialogType();
    IUiSceneLoader? GetCurrentDialog();
    /// <summary>Whether this dialog is the current one, also if the player has entered it through its building.</summary>
    bool IsCurrent(DialogType type);
    /// <summary>Closes the current dialog if it has this type.</summary>
    bool CloseCurrent(DialogType type);
    bool CloseCurrent();
    bool GoBack();
    /// <summary>Shows the city or the map, with nothing selected.</summary>
    void CloseAll(bool immediate);
    /// <summary>For screens about something that is gone: closes the one that is open, and leaves all of them out of the way back.
    /// Other screens stay open.</summary>
    void Drop(DialogType[] screens, bool immediate);
    void OnWmDialogFadeInComplete();
    void OnWmDialogFadeOutComplete();

    void ClearHistory(bool keepLast);
    void RemoveDialogFromHistory(DialogType dialog);
    void RemoveCurrentFromHistoryEntry();
    void RemovePreviousFromHistoryEntry();
    /// <summary>The dialog that going back would open.</summary>
    DialogType GetLastDialogType();
}
