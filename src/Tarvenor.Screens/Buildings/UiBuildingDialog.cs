using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Selections;
using Tarvenor.Ui.Framework.Signals;
using Tarvenor.Ui.Framework.Views;

namespace Tarvenor.Ui.Screens.Buildings;

/// Base class for panels about one building of the city. They close when the building is deselected.
public abstract class UiBuildingDialog : UiServerDrivenView
{
    [Inject] public UiPointOfInterestDeselectedSignal PointOfInterestDeselected { get; set; }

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

    protected override void AddListeners()
    {
        base.AddListeners();
        PointOfInterestDeselected.AddListener(OnPointOfInterestDeselected);
    }

    protected override void RemoveListeners()
    {
        PointOfInterestDeselected.RemoveListener(OnPointOfInterestDeselected);
        base.RemoveListeners();
    }

    static void OnPointOfInterestDeselected(PointOfInterestType type) => DialogManager?.CloseCurrent();
}
