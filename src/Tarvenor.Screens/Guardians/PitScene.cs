/*
 * Lays out the overview of guardians: a title, a hint and a grid of cards. Fill makes one card
 * with its UiGuardianOverviewEntry and gives it to the UiGuardianOverview on the grid as the entry
 * to work with. Glow adds two hidden frames to that card, which the entry receives as references.
 */
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.Loops;

namespace Tarvenor.Ui.Screens.Guardians;

/// <summary>Builds the panel in which the player looks at all guardians.</summary>
[SceneBuilder("Building.Pit")]
sealed class PitScene : DialogScene
{
    static readonly Look s_glow = new Look().Behind(Looks.Edge(16, 3, Theme.Gold400)), s_shine = new(Looks.Edge(16, 3, Theme.Positive));

    protected override void Fill(SceneObject screen, UiDialog dialog)
    {
        string title = UiTextTools.Localize("base.guardians.Guardians");
        var panel = screen.SidePanel(title);
        dialog.SetTopBarTitle(title, localize: false);
        panel.Content.Lines(UiTextTools.Localize("base.guardians.overview_hint"), Theme.Quiet);
        var grid = panel.Content.CardGrid();
        var place = grid.CardButton(out var card, out var chosen);
        // The frame that marks a chosen card is made by CardButton, but no component here gets it,
        // so it is switched off for good.
        chosen.SetActive(false);
        var entry = place.Add<UiGuardianOverviewEntry>(e =>
        {
            e.m_button = place.Get<UiButton>()!;
            e.m_guardian = card;
            e.m_cityGuardianBuff = Glow(place, s_glow);
            e.m_reflectivePortrait = Glow(place, s_shine);
        });
        grid.Add<UiGuardianOverview>(list => list.m_entry = entry);
    }

    static SceneObject Glow(SceneObject place, Look look)
    {
        var glow = place.Box("Glow");
        glow.Rect!.Stretch(-4, -4, -4, -4);
        glow.Plate(look);
        // The glow is a child of the card and covers it, so it must let the pointer through to the
        // button.
        glow.Add<CanvasGroup>(group => group.BlocksPointer = false);
        // The opacity sinks to 0.35 and not to 0, so a glow that is on never vanishes in the
        // middle of its pulse.
        glow.Add<UiAlphaPulse>(pulse => (pulse.m_min, pulse.m_speed, pulse.m_synchronized) = (0.35f, 0.5f, true));
        glow.SetActive(false);
        return glow;
    }
}
