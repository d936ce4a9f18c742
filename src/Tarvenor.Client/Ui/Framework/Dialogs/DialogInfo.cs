namespace Tarvenor.Ui.Framework.Dialogs;

/// <summary>A dialog and what it shows. A context that is a record equals another one with the same values.</summary>
public readonly record struct DialogInfo(IUiSceneLoader? m_sceneLoader, DialogType m_dialogType, UiBuildingType m_buildingType, IDialogContext? m_screenContext)
{
    public static DialogInfo CreateInvalid() => new(null, DialogType.Invalid, UiBuildingType.Invalid, null);

    public bool IsValid => m_sceneLoader != null;

    public void Open(bool immediate) => m_sceneLoader!.Open(m_screenContext, immediate);
    public void Close(bool immediate) => m_sceneLoader!.Close(immediate);
}
