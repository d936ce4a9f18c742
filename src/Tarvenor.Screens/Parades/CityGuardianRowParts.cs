/*
 * Adds a row for the city guardian to a column and returns the UiParadeGroundGuardian that is
 * given its pieces. The parts for a guardian, for no guardian and for the states on a march,
 * captured and dead are all created side by side. Nothing is hidden here, so the choice among them
 * is left to the component.
 */
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Guardians;

namespace Tarvenor.Ui.Screens.Parades;

/// <summary>Builds the row of the city guardian below the units.</summary>
static class CityGuardianRowParts
{
    const float SIGN = 40;

    public static UiParadeGroundGuardian CityGuardianRow(this SceneObject column)
    {
        var row = column.Row(Theme.Row120, "City guardian").SceneObject;
        var banner = row.Box("Banner").Sized(UiGuardianBanner.Size.X, UiGuardianBanner.Size.Y);
        var none = row.Text(UiTextTools.Localize("base.label.no_guardian"), Theme.Quiet).SceneObject;
        var info = row.Column(0, name: "Guardian").Flexible();
        info.Text(UiTextTools.Localize("base.parade.city_guardian"), Theme.Label);
        var name = info.Text("", Theme.Heading, name: "Name");
        var line = info.Line(Theme.Tight, name: "Level");
        var badge = line.Icon("guardiantype/badge_common", Theme.SmallSign);
        var level = line.Text("", Theme.Value, name: "Level");
        var stars = line.Stars(20);
        // Created before the state signs, which the callback below adds to the same row. Later
        // siblings are drawn on top, so the signs are not dimmed by the half-transparent plate.
        var grey = row.Box("Away").Free();
        grey.Plate(new(Looks.Fill(Theme.Radius, Theme.Night900.Faded(0.5f))));
        return column.Add<UiParadeGroundGuardian>(guardian =>
        {
            guardian.m_bannerParent = banner;
            guardian.m_noGuardian = none;
            guardian.m_greyOutObject = grey;
            guardian.m_stateOnAMarch = State(row, "task/March");
            guardian.m_stateCaptured = State(row, "guardianstate/Captured");
            guardian.m_stateDead = State(row, "guardianstate/Sacrificed");
            guardian.m_cityGuardianInfo = info.Add<UiGuardianCardBaseInfoDecorator>(card =>
            {
                card.m_guardianName = name;
                card.m_level = level;
                card.m_namesLevel = true;
                card.m_levelImage = badge;
                card.m_evolution = stars;
                card.m_qualityColor = info.GuardianColor(name);
            });
        });
    }

    /// <summary>
    /// Returns the parent of the new icon, not the icon itself, so a state is switched together
    /// with what surrounds its picture.
    /// </summary>
    static SceneObject State(SceneObject row, string icon) => row.Icon(icon, SIGN).Transform.Parent!.SceneObject;
}
