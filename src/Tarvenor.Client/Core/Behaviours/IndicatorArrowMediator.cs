using Tarvenor.Frame;
using Tarvenor.Ui.Framework.Views;

namespace Tarvenor.Core.Behaviours;

/// Puts the arrow over what is chosen. It listens to nothing: the scene that has an arrow tells it.
public sealed class IndicatorArrowMediator : UiMediator<IndicatorArrowMediator, IndicatorArrow>
{
    public void OnScenodeSelected(SceneObject thing) => View.UpdateIndicator(thing);
    public void OnScenodeDeselected(SceneObject thing) => View.UpdateIndicator(null);
}
