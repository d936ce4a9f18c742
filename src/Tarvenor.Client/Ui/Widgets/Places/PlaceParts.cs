/*
 * Builds a line with the X and Y of a map tile and a distance, then hands its parts to a
 * UiMapLocationLink on the same line. The texts start empty; the link receives their formatters to
 * fill them.
 */
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Formatters;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Widgets.Buttons;

namespace Tarvenor.Ui.Widgets.Places;

/// <summary>Builds the widgets that lead to a place of the world map.</summary>
public static class PlaceParts
{
    public static UiMapLocationLink LocationLink(this SceneObject parent, bool withDistance)
    {
        var line = parent.Line(Theme.Tight, name: "Location");
        line.Add<EmptyGraphic>();
        line.Add<Button>();
        var button = line.Add<UiButton>();
        var navigator = line.Add<UiCoordinatesNavigator>();
        line.Text("X", Theme.Small);
        var x = Number(line);
        line.Text("Y", Theme.Small);
        var y = Number(line);
        var way = line.Line(Theme.Tight, name: "Distance");
        way.Sign(Sign.House, Theme.Sand300, Theme.SmallSign);
        var distance = Number(way);
        // The distance is built in either case, so the link's fields for it are set even when it
        // starts hidden.
        way.SetActive(withDistance);
        // Added last, because it takes references to the parts made before it.
        return line.Add<UiMapLocationLink>(link =>
        {
            link.m_button = button;
            link.m_coordiantesNavigator = navigator;
            link.m_positionX = x;
            link.m_positionY = y;
            link.m_distance = distance;
            link.m_distanceWrapper = way;
        });
    }

    /// <summary>
    /// Shared by both coordinates and the distance, so a change of style here affects all three.
    /// </summary>
    static UiTextFormatter Number(SceneObject line) => line.Text("", Theme.Strong.In(Theme.Sky)).Add<UiTextFormatter>(f => f.m_smallCapsScale = 1);
}
