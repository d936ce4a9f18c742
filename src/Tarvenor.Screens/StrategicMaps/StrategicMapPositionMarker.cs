using Tarvenor.Core;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Widgets.Buttons;

namespace Tarvenor.Ui.Screens.StrategicMaps;

/// A button on a tile of the strategic map.
public class StrategicMapPositionMarker : UiView
{
    [Authored] public UiButton m_button;

    /// A marker without a valid tile takes no click.
    public void Init(IntVector2 tile, Action<IntVector2> clicked) => m_button.SetClickCallback(_ =>
    {
        if (IntVector2.IsInvalid(tile)) return false;
        clicked(tile);
        return true;
    });
}
