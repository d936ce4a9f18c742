using Tarvenor.Core;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.WorldMap.Data;

namespace Tarvenor.Ui.Screens.StrategicMaps;

/// <summary>One layer of the strategic map. All layers stand on the controller's object, which calls them in their order.</summary>
public abstract class BaseStrategicMapView : UiView
{
    [Inject] public WmViewModel ViewModel { get; set; }
    [Inject] public StrategicMapPlaceMarkerSignal StrategicMapPlaceMarkerSignal { get; set; }
    [Inject] public StrategicMapZoomInSignal StrategicMapZoomInSignal { get; set; }

    protected StrategicMapCameraControllerData ControllerData => field ??= Get<StrategicMapCameraControllerData>()!;

    /// <summary>True keeps the controller from doing anything in this frame.</summary>
    public virtual bool OnUpdate() => false;
    /// <summary>True stops the zoom, because the layer takes over.</summary>
    public virtual bool OnZoomIn(float zoomFactor) => false;
    public virtual void InitMarkers() { }

    /// <summary>Puts a marker on a tile; a click on it zooms in there.</summary>
    protected void Place(StrategicMapPositionMarker marker, IntVector2 tile)
    {
        marker.Init(tile, StrategicMapZoomInSignal.Dispatch);
        StrategicMapPlaceMarkerSignal.Dispatch(marker.Transform, tile);
    }

    protected static T Copy<T>(T template, Transform parent) where T : Component
    {
        var copy = Life.Clone(template.SceneObject, parent);
        copy.SetActive(true);
        return copy.Get<T>()!;
    }
}
