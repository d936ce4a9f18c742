using Tarvenor.Core.Behaviours;
using Tarvenor.Ui.Framework.Views;

namespace Tarvenor.Ui.Hud.Indicators;

/// <summary>Moves the arrow above the selected object. It subscribes to nothing: the scene that owns the arrow calls it.</summary>
public sealed class IndicatorArrowMediator : UiMediator<IndicatorArrowMediator, IndicatorArrow>
{
    public void OnScenodeSelected(SceneObject thing) => View.UpdateIndicator(thing);
    public void OnScenodeDeselected(SceneObject thing) => View.UpdateIndicator(null);
}
