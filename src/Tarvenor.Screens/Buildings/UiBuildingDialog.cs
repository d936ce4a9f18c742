using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Selections;
using Tarvenor.Ui.Framework.Views;

namespace Tarvenor.Ui.Screens.Buildings;

/// Base class for panels about one building of the city.
public abstract class UiBuildingDialog : UiServerDrivenView
{
    [Authored] public UiDialog m_dialog;

    public UiBuildingType BuildingType { get; private set; }
    /// The level that the panel is about.
    public int TargetLevel { get; private set; } = 1;
    public int SlotId { get; private set; } = UiSelectionModel.INVALID_SLOT_ID;

    /// Sets the building that the panel is about, and makes the top bar show the resources that its level costs.
    public void SetBuildingType(UiBuildingType type, int level, int slotId)
    {
        BuildingType = type;
        TargetLevel = level;
        SlotId = slotId;
        UiBuildingInfo.UpdateTopBarResourceByBuilding(m_dialog, type, Math.Max(1, level));
        NotifyDirty(delayedUpdate: false);
    }
}
