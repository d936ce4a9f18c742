using Tarvenor.Core;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Widgets.Buttons;

namespace Tarvenor.Ui.Screens.StrategicMaps;

/// <summary>A button on a tile of the strategic map.</summary>
public class StrategicMapPositionMarker : UiView
{
    [Authored] public UiButton m_button;

    /// <summary>A marker without a valid tile takes no click.</summary>
    public void Init(IntVector2 tile, Action<IntVector2> clicked) => m_button.SetClickCallback(_ =>
    {
        if (IntVector2.IsInvalid(tile)) return false;
        clicked(tile);
        return true;
    });
}
