using Tarvenor.Frame;

namespace Tarvenor.Ui.Hud.Swipes;

/// <summary>Interface bindings for swipe input.</summary>
public sealed class SwipeBindings : IFeatureBindings
{
    public void MapViews(MediationBinder views) => views.Bind<TouchSwipeView, TouchInputMediator>();
}
