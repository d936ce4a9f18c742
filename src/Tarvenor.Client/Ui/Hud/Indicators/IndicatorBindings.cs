using Tarvenor.Core.Behaviours;
using Tarvenor.Frame;

namespace Tarvenor.Ui.Hud.Indicators;

/// <summary>Interface bindings for the indicator arrow.</summary>
public sealed class IndicatorBindings : IFeatureBindings
{
    public void MapViews(MediationBinder views) => views.Bind<IndicatorArrow, IndicatorArrowMediator>();
}
