using Tarvenor.Frame;

namespace Tarvenor.CityScene.Cameras;

/// Interface bindings for the city camera.
public sealed class CityCameraBindings : IFeatureBindings
{
    public void MapViews(MediationBinder views) => views.Bind<CameraZoomToBuilding, CameraZoomToBuildingMediator>();
}
