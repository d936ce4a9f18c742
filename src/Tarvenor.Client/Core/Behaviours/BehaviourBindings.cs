using Tarvenor.Frame;

namespace Tarvenor.Core.Behaviours;

/// Interface bindings for the indicator arrow.
public sealed class BehaviourBindings : IFeatureBindings
{
    public void MapViews(MediationBinder views) => views.Bind<IndicatorArrow, IndicatorArrowMediator>();
}
