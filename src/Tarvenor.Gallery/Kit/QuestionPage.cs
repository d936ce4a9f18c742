/*
 * Shows a question panel with a text, the player's stock and two answers. All of it is hung on the
 * canvas in Finish, so Fill leaves the page empty.
 */
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Kit;

namespace Tarvenor.Gallery.Kit;

/// <summary>A question over everything else.</summary>
[SceneBuilder("Gallery.KitQuestion")]
sealed class QuestionPage() : KitPage("Reedhaven 14")
{
    protected override void Fill(SceneObject page) { }

    protected override void Finish(SceneObject canvas)
    {
        var panel = canvas.QuestionPanel("A third builder?");
        var line = panel.Content.Line(24, align: Align.UpperLeft);
        line.Icon("symbol/m_constructionPoints", 120);
        line.Lines("Both builders are busy. A third one works for you for seven days.", Theme.Body, 4).SceneObject.Flexible();
        panel.Content.Stat("You have", "340", "resource/m_ankh");
        panel.Content.Box("Gap").Sized(height: Theme.Gap);
        // The line and both buttons take the same height, so the answer without a price is as tall
        // as the one with it. Share splits the width between them.
        var foot = panel.Content.Shares(Theme.PriceButton);
        foot.Button(ButtonKind.DarkBlue, "Not now", height: Theme.PriceButton).SceneObject.Share();
        foot.Button(ButtonKind.Instant, "Hire", null, "250", Theme.PriceButton, "resource/m_ankh").SceneObject.Share();
    }
}
