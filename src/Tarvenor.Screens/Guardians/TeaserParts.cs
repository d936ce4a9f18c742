/*
 * Builds a strip with a guardian's picture, its name, description and one skill, and a button to
 * the shop. GuardianTeaser makes the parts from left to right with empty texts, and then gives
 * them to the UiLegendaryGuardianTeaser that it returns. The skill has an entry component of its
 * own, nested in the teaser's.
 */
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.Guardians;
using Tarvenor.Ui.Widgets.Pictures;

namespace Tarvenor.Ui.Screens.Guardians;

/// <summary>Builds the advertisement for a guardian of the shop.</summary>
static class TeaserParts
{
    /// <summary>
    /// Public, so that a caller can reckon with the height that the strip gives itself.
    /// </summary>
    public const float HEIGHT = 104;

    public static UiLegendaryGuardianTeaser GuardianTeaser(this SceneObject column)
    {
        const float picture = 80, buttonWidth = 120;
        var teaser = column.Line(Theme.Tight, new(Theme.Tight), name: "Guardian teaser").Sized(height: HEIGHT);
        var frame = teaser.Plate(Looks.Card);
        var image = teaser.Box("Picture").Sized(picture, picture);
        var face = image.GuardianFace(picture);
        // The offset follows from the size of the picture: with 80 it is 40 to the right and -40 +
        // 10 = -30 in height, so the tag sits a little above the lower edge.
        var corner = image.FootTag(" ", Theme.Turquoise400, new(picture / 2, -picture / 2 + 10), picture);
        var texts = teaser.Column(0, name: "Texts").Flexible();
        var name = texts.Text("", Theme.Heading, name: "Name");
        var description = texts.Text("", Theme.Small, name: "Description");
        var skill = texts.Line(Theme.Tight, name: "Skill");
        var icon = skill.GameIcon(Theme.SmallSign, UiIcon.DataType.GuardianSkill);
        var skillName = skill.Text("", Theme.Strong, name: "Name");
        var value = skill.Text("", Theme.Strong.In(Theme.Positive), name: "Value");
        var buy = teaser.Button(ButtonKind.LightBlue, UiTextTools.Localize("base.label.shop"));
        // The button keeps this width and the column of texts is flexible, so long texts get what
        // remains beside picture and button.
        buy.SceneObject.Sized(width: buttonWidth);
        buy.Frame.Padding = new(Theme.Tight, Theme.Tight, 0, 0);
        return teaser.Add<UiLegendaryGuardianTeaser>(t =>
        {
            t.m_frame = frame;
            t.m_headerImage = face;
            t.m_cornerText = corner;
            t.m_guardianName = name;
            t.m_guardianSkillDescription = description;
            t.m_qualityColor = texts.GuardianColor(name);
            t.m_guardianSkill = skill.Add<UiGuardianSkillEntry>(e => (e.m_icon, e.m_text, e.m_value) = (icon, skillName, value));
            t.m_buyButton = buy.Add<UiButton>();
        });
    }
}
