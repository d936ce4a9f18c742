/*
 * Listens to the selection signals between OnRegister and OnRemove, and passes the selected
 * object, or null after a deselection, to NotifySelectedBuildingChanged, which chooses between the
 * close-up and the flight back.
 */
using Tarvenor.Frame;
using Tarvenor.Ui.Framework.Selections;
using Tarvenor.Ui.Framework.Signals;

namespace Tarvenor.CityScene.Cameras;

/// <summary>Starts the camera's flights when the selection in the city changes.</summary>
public sealed class CameraZoomToBuildingMediator : TvMediator
{
    [Inject] public CameraZoomToBuilding Camera { get; set; }
    [Inject] public UiPointOfInterestSelectedSignal PointOfInterestSelectedSignal { get; set; }
    [Inject] public UiPointOfInterestDeselectedSignal PointOfInterestDeselected { get; set; }
    [Inject] public IUiSelectionModel SelectionModel { get; set; }

    public override void OnRegister()
    {
        base.OnRegister();
        PointOfInterestSelectedSignal.AddListener(OnSelected);
        PointOfInterestDeselected.AddListener(OnDeselected);
    }

    public override void OnRemove()
    {
        PointOfInterestSelectedSignal.RemoveListener(OnSelected);
        PointOfInterestDeselected.RemoveListener(OnDeselected);
        base.OnRemove();
    }

    void OnSelected()
    {
        // The signal brings no object, so the model must already hold the new selection when it is
        // raised. While the component is inactive, the change is dropped.
        if (IsActiveAndEnabled) Camera.NotifySelectedBuildingChanged(SelectionModel.Scenode);
    }

    void OnDeselected(PointOfInterestType type)
    {
        if (IsActiveAndEnabled) Camera.NotifySelectedBuildingChanged(null);
    }
}
