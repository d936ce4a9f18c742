/*
 * Builds the campaign overlay from the outside in: a dimmed column, a panel in its middle, then
 * the picture with its cross and a foot with two answers. The finished parts are handed to
 * UiCrmInterstitialDialog last, once they exist.
 */
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Buttons;

namespace Tarvenor.Ui.Framework.Boxes;

/// <summary>Builds the overlay of a campaign: a panel as large as its picture, with the answers below.</summary>
[SceneBuilder("Overlay.CrmInterstitial")]
sealed class CrmInterstitialScene : WindowScene
{
    protected override void Fill(SceneObject window)
    {
        window.OpensAndCloses<UiOverlay>();
        var room = window.Column(name: "Frame");
        room.Plate(Looks.Dimmer);
        // Without FillsBreadth = false the column would stretch the panel instead of leaving it
        // its own width.
        var layout = room.Get<VerticalLayout>()!;
        (layout.ChildAlign, layout.FillsBreadth) = (Align.MiddleCenter, false);
        var panel = room.Panel();
        panel.Add<VerticalLayout>(l =>
        {
            l.Padding = new(Theme.Pad);
            l.Spacing = Theme.Gap;
            l.ChildAlign = Align.MiddleCenter;
            l.FillsBreadth = false;
        });
        var picture = panel.Box("Picture").Add<RawImage>();
        var close = picture.SceneObject.Tool(Sign.Close);
        // The cross is a child of the picture and hangs at its corner, so it follows when the
        // picture changes size.
        close.SceneObject.Rect!.Hang(Vector2.One, Vector2.One, Vector2.One, new(-Theme.Tight), new(Theme.Button));
        var foot = panel.Shares(Theme.FootButton, name: "Foot").Sized(Theme.Column, Theme.FootButton);
        window.Add<UiCrmInterstitialDialog>(d =>
        {
            d.m_interstitialImage = picture;
            d.m_closeButton = close.Add<UiButton>();
            d.m_declineButton = Answer(foot, ButtonKind.DarkBlue, "base.ui.CANCEL");
            d.m_acceptButton = Answer(foot, ButtonKind.Green, "base.ui.OK");
            // The height adds up the frame and padding above and below, the gap and the foot.
            // Change it along with the layout above.
            d.m_keptFree = new(4 * Theme.Pad, 2 * (Theme.FrameTopY + Theme.Pad) + Theme.Gap + Theme.FootButton);
        });
    }

    static Button Answer(SceneObject foot, ButtonKind kind, string captionKey)
    {
        var answer = foot.Button(kind, UiTextTools.Localize(captionKey), height: Theme.FootButton);
        answer.SceneObject.Share();
        return (Button)answer.Control;
    }
}
