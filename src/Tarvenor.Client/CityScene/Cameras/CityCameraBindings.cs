using Tarvenor.Frame;

namespace Tarvenor.CityScene.Cameras;

/// <summary>Interface bindings for the city camera.</summary>
public sealed class CityCameraBindings : IFeatureBindings
{
    public void MapViews(MediationBinder views) => views.Bind<CameraZoomToBuilding, CameraZoomToBuildingMediator>();
}
