using Tarvenor.Ui.Framework.Selections;
using Tarvenor.Ui.Framework.Views;

namespace Tarvenor.Ui.Hud.SmallWidgets;

/// <summary>Deselects a point of interest of the city when the screen about it closes.</summary>
public sealed class UiDeselectPointOfInterestWhenClosed : UiView
{
    [Authored] public PointOfInterestType m_requiredPointOfInterestType = PointOfInterestType.ParadeGround;

    protected override void OnDisabled()
    {
        if (SelectionModel?.SelectedPointOfInterestType == m_requiredPointOfInterestType)
            SelectionModel.Deselect();
        base.OnDisabled();
    }
}
