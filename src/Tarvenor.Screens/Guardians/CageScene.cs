/*
 * Lays out the dialog in code and wires the created objects into the components that fill them at
 * run time. The list gets a template entry, the area with the captives and the notice for an empty
 * cage. The card beside it shows portrait, power and skills, and its actions ask for confirmation
 * through an overlay that is created first and passed down.
 */
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Guardians;
using Tarvenor.Ui.Widgets.Lists;

namespace Tarvenor.Ui.Screens.Guardians;

/// Builds the cage: the captives on the left, and what happens to the selected one on the right.
[SceneBuilder("Building.Cage")]
sealed class CageScene : DialogScene
{
    protected override void Fill(SceneObject screen, UiDialog dialog)
    {
        // GetBuildingName supplies the finished title, so the top bar must not treat it as a key.
        dialog.SetTopBarTitle(UiTextTools.GetBuildingName(UiBuildingType.Cage), localize: false);
        dialog.m_defaultTopBarResources = [UiResourceType.Daggers];
        dialog.m_hideBottomBar = true;
        screen.Veil();
        var panel = screen.FullPanel(tabs: false);
        var question = screen.CaptiveQuestion();
        var empty = panel.Empty("building/Cage", UiTextTools.Localize("base.guardians.no_captives"));
        var captives = panel.Line(Theme.Pad, align: Align.UpperLeft, name: "Captives").Flexible(1, 1);
        // Stretches the list and the card to the full height of the line.
        captives.Get<HorizontalLayout>()!.FillsBreadth = true;
        var rows = captives.Column(name: "List").Flexible().Scroll(Theme.Tight);
        // Serves as the pattern for the rows, which is why its texts are empty.
        var entry = Entry(rows);
        Details(captives.Card().Sized(width: Theme.Column), question);
        // Beside the two objects that it switches, so that it goes on working while they are hidden.
        rows.Add<UiCaptiveList>(list => (list.m_entry, list.m_captives, list.m_emptyInfo) = (entry, captives, empty));
    }

    static UiCaptiveEntry Entry(SceneObject rows)
    {
        // The portrait is 16 smaller than the row's height, which leaves room around it.
        const float picture = Theme.Row120 - 16;
        var entry = rows.EntryRow<UiCaptiveEntry>(Theme.Row120);
        var row = entry.SceneObject;
        var portrait = row.Box("Portrait").Sized(picture, picture);
        var texts = row.Column(0, name: "Texts").Flexible();
        var name = texts.Text("", Theme.Heading, name: "Name");
        var owner = texts.Text("", Theme.Small, name: "Owner");
        var stars = texts.Stars(20);
        // Added to the row and not to the column of texts, so the level stands at the right edge
        // beside them.
        var level = row.Text("", Theme.Value, Align.MiddleRight, "Level");
        entry.m_portrait = portrait.GuardianPortrait(new(picture));
        entry.m_owner = owner;
        // The decorator sits on the column of texts but also fills the level outside it, so each
        // target is assigned explicitly.
        entry.m_info = texts.Add<UiGuardianCardBaseInfoDecorator>(info =>
        {
            info.m_guardianName = name;
            info.m_evolution = stars;
            info.m_level = level;
            info.m_namesLevel = true;
            info.m_qualityColor = texts.GuardianColor(name);
        });
        return entry;
    }

    static void Details(SceneObject card, UiGuardianActionConfirmationOverlay question)
    {
        card.PortraitHead(120);
        card.PowerPanel();
        card.Section(UiTextTools.Localize("base.guardians.skills_of_captive"));
        var skills = card.Column(0, name: "Skills").Flexible(height: 1).ModifierRows();
        // Limits the rows to skills the captive has unlocked.
        skills.m_showOnlyUnlocked = true;
        // Comes last so that the actions stand below the skills, which take up the remaining
        // height.
        card.CaptivePanel(question);
    }
}
