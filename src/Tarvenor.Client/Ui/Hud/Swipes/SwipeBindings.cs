using Tarvenor.Frame;

namespace Tarvenor.Ui.Hud.Swipes;

/// Interface bindings for swipe input.
public sealed class SwipeBindings : IFeatureBindings
{
    public void MapViews(MediationBinder views) => views.Bind<TouchSwipeView, TouchInputMediator>();
}
