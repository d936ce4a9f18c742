/*
 * Writes a tile's coordinates into two text fields and turns a click into navigation to that tile.
 * SetCoordinates only stores the value and marks the view dirty; the texts change when
 * UpdateContent runs.
 */
using System.Globalization;
using Tarvenor.Core;
using Tarvenor.Ui.Framework.Formatters;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Buttons;

namespace Tarvenor.Ui.Widgets.Places;

/// <summary>Shows the coordinates of a tile and, if it has room for it, the distance from the player's city. A click leads there.</summary>
public sealed class UiMapLocationLink : UiServerDrivenView
{
    [Authored] public UiButton m_button;
    [Authored] public UiCoordinatesNavigator m_coordiantesNavigator;
    [Authored] public UiTextFormatter m_positionX, m_positionY;
    [Authored] public UiTextFormatter? m_distance;
    [Authored] public SceneObject? m_distanceWrapper;

    IntVector2 m_coordinates;

    public void SetCoordinates(IntVector2 coordinates)
    {
        if (coordinates == m_coordinates) return;
        m_coordinates = coordinates;
        NotifyDirty();
    }

    public override void UpdateContent(UiLogicEventType eventType)
    {
        ResetDirty();
        m_positionX.Text = m_coordinates.x.ToString(CultureInfo.InvariantCulture);
        m_positionY.Text = m_coordinates.y.ToString(CultureInfo.InvariantCulture);
        // The distance needs both its text and an active wrapper. Without them the method ends
        // here, and the city's position is not read.
        if (m_distance == null || m_distanceWrapper is not { ActiveSelf: true }) return;
        m_distance.Text = UiTextTools.FormatMapDistance(IntVector2.Distance(m_coordinates, Data.CityDataProvider.PlayerCityPosition), withPostfix: false);
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        m_button.SetClickCallback(OnClick);
    }

    bool OnClick(UiButton button)
    {
        // Closes the dialogs and overlays before navigating, so that they do not cover the map.
        // Either manager may be null, and navigation still takes place.
        DialogManager?.CloseAll(immediate: false);
        OverlayStack?.PopAll();
        m_coordiantesNavigator.NavigateTo(m_coordinates);
        return true;
    }
}
