/*
 * Lays out the login streak notice: a picture with today's points, three lines of values and an OK
 * button. The value texts start empty, and UiVipLoginStreak, which is added last and gets all the
 * parts, fills them from the player's data.
 */
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.Tweens;

namespace Tarvenor.Ui.Screens.VipLevels;

/// <summary>Builds the notice about the VIP points for days in a row.</summary>
[SceneBuilder("Dialog.VipLoginStreak")]
sealed class VipLoginStreakScene : DialogScene
{
    const float PICTURE = 120;

    protected override void Fill(SceneObject screen, UiDialog dialog)
    {
        var content = screen.QuestionPanel(UiTextTools.Localize("base.title.VipLoginStreak")).Content;
        var head = content.Line(24, name: "Today").Sized(height: PICTURE);
        head.Icon("action/m_vipPoints", PICTURE);
        var (points, caption) = head.Pair("", UiTextTools.Localize("base.vip.login_streak_points"), Theme.Title, Theme.Quiet);
        // Pair returns only its two texts, so their common parent is reached through one of them.
        // It takes the width that the picture leaves.
        points.Transform.Parent!.SceneObject.Flexible();
        var values = content.Column(0, name: "Values");
        var day = values.Stat(UiTextTools.Localize("base.vip.login_streak_day"), "");
        var next = values.Stat(UiTextTools.Localize("base.vip.login_streak_next"), "");
        var level = values.Stat(UiTextTools.Localize("base.alliances.vip_level"), "");
        var ok = content.Shares(Theme.FootButton, name: "Foot").Button(ButtonKind.Yellow, UiTextTools.Localize("base.ui.OK"), height: Theme.FootButton);
        ok.SceneObject.Share();
        ok.Get<Button>()!.IsDefault = true;
        screen.Add<UiVipLoginStreak>(view =>
        {
            view.m_loginPoints = points;
            // The counter writes into the same text as the view, which puts the question mark
            // there while the day is 0. Both must keep pointing to one object, or the two would
            // show side by side.
            view.m_pointsCounterAnimation = points.Add<UiNumberCounterAnimation>(counter => counter.m_text = points);
            view.m_claimedDay = day;
            view.m_pointsNextDay = next;
            view.m_level = level;
            view.m_okButton = ok.Add<UiButton>();
        });
    }
}
