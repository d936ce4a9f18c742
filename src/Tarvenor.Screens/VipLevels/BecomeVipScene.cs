/*
 * Lays out a picture beside the level and the message, with a foot row of two buttons, and passes
 * the parts that change or take clicks to a UiBecomeVipOverlay. Level and message start empty,
 * because that view writes them when it gets its context.
 */
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Screens.Inventories;

namespace Tarvenor.Ui.Screens.VipLevels;

/// <summary>Builds the notice that only VIPs can do something.</summary>
[SceneBuilder("Overlay.BecomeVip")]
sealed class BecomeVipScene() : OverlayScene("base.title.BecomeVip")
{
    const float PICTURE = 120;
    const int LINES = 3;

    protected override void Fill(SceneObject window, PanelPart panel)
    {
        var head = panel.Content.Line(24, name: "Level").Sized(height: PICTURE);
        head.Icon("action/m_vipFeatures", PICTURE);
        var texts = head.Column(Theme.Tight, name: "Texts").Flexible();
        var level = texts.Text("", Theme.Subtitle, name: "Level");
        var message = texts.Lines("", Theme.Quiet, LINES, name: "Message");
        var foot = panel.Content.Shares(Theme.FootButton, name: "Foot");
        var close = ItemHead.FootButton(foot, ButtonKind.DarkBlue, "base.ui.CANCEL");
        var confirm = ItemHead.FootButton(foot, ButtonKind.Yellow, "base.vip.activate_vip_prompt");
        window.Add<UiBecomeVipOverlay>(view =>
        {
            view.m_headline = panel.Title;
            view.m_message = message;
            view.m_vipLevel = level;
            view.m_closeBtn = close;
            view.m_confirmBtn = confirm;
            // The view rewrites this caption to suit the restriction, so the prompt given to
            // FootButton above is just its first text.
            view.m_confirmButtonText = confirm.Get<ButtonPart>()!.Caption!;
        });
    }
}
