/*
 * Lays out the details dialog from top to bottom: the event's card, the task, the hint to join an
 * alliance, and the scrolling rewards. Fill only creates and links the parts. The
 * UiContinuousEventDetails that it adds last writes the texts, shows or hides the hint and fills
 * the card. The rewards have a list component of their own, which is not linked to that view.
 */
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Screens.Rewards;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.Scrolling;

namespace Tarvenor.Ui.Screens.ContinuousEvents;

/// <summary>Builds the details of a continuous event.</summary>
[SceneBuilder("Dialog.EventDetails")]
sealed class EventDetailsScene : DialogScene
{
    /// <summary>
    /// The limit given to the scrolling area, so that many tiers do not stretch the panel.
    /// </summary>
    const int MOST_HEIGHT = 344;
    const float REWARD = 56, TIER = 112, BUTTON = 200;
    const int REWARDS_IN_A_LINE = 2;

    protected override void Fill(SceneObject screen, UiDialog dialog)
    {
        // The dialog takes the key itself, while the panel below takes the localized text.
        dialog.m_topBarTitle = "base.title.EventDetails";
        dialog.m_hideBottomBar = true;
        var content = screen.QuestionPanel(UiTextTools.Localize("base.title.EventDetails")).Content;
        // The card has no click here, since its details are already open. It keeps its timer,
        // whose end signal makes UiContinuousEventDetails leave the dialog.
        var card = content.EventCard(opensDetails: false);
        var texts = content.Column(0, name: "Task");
        var todo = texts.Text("", Theme.Body, name: "To do");
        var toGet = texts.Text("", Theme.Quiet, name: "To get");
        var hint = content.Banner("action/m_alliances", Theme.Of(Relation.Ally), UiTextTools.Localize("base.events.join_alliance"));
        var join = hint.Button(ButtonKind.LightBlue, UiTextTools.Localize("base.label.alliance"), height: Theme.Button - Theme.Gap);
        join.SceneObject.Sized(width: BUTTON);
        content.Section(UiTextTools.Localize("base.label.rewards"));
        Rewards(content.ScrollFrom(MOST_HEIGHT, Theme.Tight));
        screen.Add<UiContinuousEventDetails>(details =>
        {
            details.m_event = card;
            details.m_todoText = todo;
            details.m_togetText = toGet;
            details.m_joinAllianceHint = hint;
            details.m_joinAllianceBtn = join.Add<UiButton>();
        });
    }

    static void Rewards(SceneObject rows)
    {
        var card = rows.Card();
        var row = card.Line(name: "Tier");
        var tier = row.Text("", Theme.Heading, name: "Name");
        // The fixed width lets the rewards of each tier start at the same place, however long the
        // tier's name is.
        tier.SceneObject.Sized(width: TIER);
        var rewards = row.RewardList(REWARD);
        // The rewards take the remaining width, which moves the check mark to the end of the row.
        rewards.SceneObject.Flexible();
        rewards.m_mostInALine = REWARDS_IN_A_LINE;
        var check = row.Sign(Sign.Check, Theme.Positive, Theme.Sign);
        var entry = card.Add<UiContinuousEventsRewardEntry>(e => (e.m_tier, e.m_items, e.m_checkMark) = (tier, rewards, check));
        rows.Add<UiContinuousEventsRewardsList>(list => list.m_entry = entry);
    }
}
