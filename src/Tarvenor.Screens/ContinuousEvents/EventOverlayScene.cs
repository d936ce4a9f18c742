/*
 * Lays out the celebration as a centred column over a dimmed screen: the event's card, the stage
 * with title, text and rewards, and two buttons. It reuses the common card but sets durations on
 * it, so that the bar fills and the check marks pop up. UiContinuousEventOverlay receives the
 * parts and fills them when it is shown.
 */
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Screens.Rewards;
using Tarvenor.Ui.Widgets.Buttons;

namespace Tarvenor.Ui.Screens.ContinuousEvents;

/// <summary>Builds the celebration of a tier that was reached in a continuous event.</summary>
[SceneBuilder("Dialog.EventOverlay")]
sealed class EventOverlayScene : DialogScene
{
    /// <summary>
    /// FILL and CHECK are seconds. Both exceed UiContinuousEvent.ONE_FRAME, as they must for the
    /// animations to run; a smaller value would show the result at once.
    /// </summary>
    const float BUTTON = 264, FILL = 1, CHECK = 0.3f;

    protected override void Fill(SceneObject screen, UiDialog dialog)
    {
        dialog.m_hideTopBar = true;
        dialog.m_hideBottomBar = true;
        var room = screen.Box("Frame");
        // The dimmer stops the pointer, so clicks beside the card do not reach what lies behind.
        room.Plate(Looks.Dimmer, stopsPointer: true);
        room.Add<VerticalLayout>(l => (l.Spacing, l.ChildAlign) = (Theme.Pad, Align.MiddleCenter));
        var place = room.Line(align: Align.MiddleCenter, name: "Event");
        var card = place.EventCard(opensDetails: false);
        card.SceneObject.Sized(width: Theme.RewardWidth);
        // With a duration set, UiContinuousEvent fills the bar in a coroutine, which also spawns
        // the check marks.
        card.m_progressBarAnimationDuration = FILL;
        ((UiContinuouEventTierMarkerEntry)card.m_markers.m_entry).m_spawnCheckMarkAnimationDuration = CHECK;
        var stage = room.Stage();
        var completed = stage.Text("", Theme.Title with { Size = 56, Line = 64 }, Align.MiddleCenter, "Title");
        var text = stage.Text("", Theme.Body, Align.MiddleCenter, "Rewards");
        var rewards = stage.GainedRewards();
        var foot = room.Line(align: Align.MiddleCenter, name: "Foot");
        screen.Add<UiContinuousEventOverlay>(overlay =>
        {
            overlay.m_event = card;
            overlay.m_completedText = completed;
            overlay.m_rewardsText = text;
            overlay.m_rewardsList = rewards;
            overlay.m_gotoButton = Button(foot, ButtonKind.LightBlue, "base.label.details");
            overlay.m_closeButton = Button(foot, ButtonKind.Yellow, "base.ui.OK");
        });
    }

    /// <summary>
    /// Takes a localization key, not a finished text, and gives both buttons the same width.
    /// </summary>
    static UiButton Button(SceneObject foot, ButtonKind kind, string key)
    {
        var look = foot.Button(kind, UiTextTools.Localize(key), height: Theme.FootButton);
        look.SceneObject.Sized(width: BUTTON);
        return look.Add<UiButton>();
    }
}
