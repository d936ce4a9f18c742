/*
 * Fills the popup with one line for each entry of s_steps, an icon beside a title and a text, in
 * the order of the table. A further step needs only a further entry.
 */
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Wording;

namespace Tarvenor.Ui.Screens.Parades;

/// <summary>Builds the popup that explains the two phases of a battle for a city.</summary>
[SceneBuilder("Overlay.ParadeGroundMainPhase")]
sealed class ParadeGroundMainPhaseScene() : OverlayScene("base.title.ParadeGroundMainPhase")
{
    /// <summary>
    /// Title and Text are wording keys, not finished words; Fill localizes them when the popup is
    /// built.
    /// </summary>
    static readonly (string Icon, string Title, string Text)[] s_steps =
    [
        ("building/Stronghold", "base.parade.tab_siege", "base.parade.phase_explanation_siege"),
        ("building/Barracks", "base.parade.tab_main", "base.parade.phase_explanation_main"),
        ("attribute/Infantry", "base.parade.counters", "base.parade.counters_explanation"),
    ];

    protected override void Fill(SceneObject window, PanelPart panel)
    {
        const int lines = 3;
        foreach (var (icon, title, text) in s_steps)
        {
            var step = panel.Content.Line(name: "Step");
            step.Icon(icon, Theme.Row88);
            var texts = step.Column(0, name: "Texts").Share();
            texts.Text(UiTextTools.Localize(title), Theme.Heading, name: "Title");
            texts.Lines(UiTextTools.Localize(text), Theme.Quiet, lines);
        }
        // Comes after the loop because the close button is appended to the same content and
        // belongs below the steps.
        panel.ClosesOnClick();
    }
}
