/*
 * Passes three signals on to overridable methods while the view is enabled. A change of the
 * buildings model arrives as a list, is split into one `OnBuildingChanged` per building, and from
 * there reaches `OnSelectedBuildingChanged` if the slot is the one in the shared `SelectionModel`.
 * Signals sent while the view is disabled are missed, so subclasses must read the current state
 * when they are enabled.
 */
using Tarvenor.Model.Buildings;
using Tarvenor.Ui.Framework.Selections;
using Tarvenor.Ui.Framework.Signals;

namespace Tarvenor.Ui.Framework.Views;

/// <summary>A view that listens to changes of the city's buildings, in particular of the selected one.</summary>
public abstract class UiSelectedBuildingListener : UiView
{
    [Inject] public BuildingsModelChangedSignal BuildingsModelChanged { get; set; }
    [Inject] public UiBuildingSelectedSignal BuildingSelected { get; set; }
    [Inject] public UiPointOfInterestDeselectedSignal PointOfInterestDeselected { get; set; }

    protected virtual void OnPointOfInterestDeselected(PointOfInterestType type) { }
    protected virtual void OnBuildingSelected(int slot, BuildingPickMode pickMode) { }
    protected virtual void OnSelectedBuildingChanged(int slotId, BuildingsModelChangeType changeType) { }

    /// <summary>
    /// An override that leaves out the base call also stops `OnSelectedBuildingChanged`.
    /// </summary>
    protected virtual void OnBuildingChanged(int slotId, BuildingsModelChangeType changeType)
    {
        if (slotId == SelectionModel.BuildingSlotId) OnSelectedBuildingChanged(slotId, changeType);
    }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        BuildingsModelChanged.AddListener(OnBuildingsModelChanged);
        BuildingSelected.AddListener(OnBuildingSelected);
        PointOfInterestDeselected.AddListener(OnPointOfInterestDeselected);
    }

    protected override void OnDisabled()
    {
        BuildingsModelChanged.RemoveListener(OnBuildingsModelChanged);
        BuildingSelected.RemoveListener(OnBuildingSelected);
        PointOfInterestDeselected.RemoveListener(OnPointOfInterestDeselected);
    }

    /// <summary>
    /// The selection is compared anew for each building, and an empty list calls nothing.
    /// </summary>
    void OnBuildingsModelChanged(List<Resp.Building> buildings, BuildingsModelChangeType changeType)
    {
        foreach (var building in buildings) OnBuildingChanged(building.slotId, changeType);
    }
}
