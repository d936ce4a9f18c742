using Tarvenor.Frame;

namespace Tarvenor.Ui.Hud.Overlays3D;

/// <summary>Interface bindings for the markers over the city.</summary>
public sealed class Overlay3DBindings : IFeatureBindings
{
    public void MapViews(MediationBinder views) => views.Bind<UiOverlay3DView, UiOverlay3DMediator>();
}
