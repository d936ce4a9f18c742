using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Selections;
using Tarvenor.Ui.Framework.Views;

namespace Tarvenor.Ui.Screens.Buildings;

/// <summary>Base class for panels about one building of the city.</summary>
public abstract class UiBuildingDialog : UiServerDrivenView
{
    [Authored] public UiDialog m_dialog;

    public UiBuildingType BuildingType { get; private set; }
    /// <summary>The level that the panel is about.</summary>
    public int TargetLevel { get; private set; } = 1;
    public int SlotId { get; private set; } = UiSelectionModel.INVALID_SLOT_ID;

    /// <summary>Sets the building that the panel is about, and makes the top bar show the resources that its level costs.</summary>
    public void SetBuildingType(UiBuildingType type, int level, int slotId)
    {
        BuildingType = type;
        TargetLevel = level;
        SlotId = slotId;
        UiBuildingInfo.UpdateTopBarResourceByBuilding(m_dialog, type, Math.Max(1, level));
        NotifyDirty(delayedUpdate: false);
    }
}
