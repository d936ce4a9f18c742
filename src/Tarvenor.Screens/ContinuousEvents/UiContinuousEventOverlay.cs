/*
 * Celebrates the tier just reached in the selected event. Each time the listeners are added, Show
 * fills the card, the title and the rewards; the buttons then close the overlay or open the
 * details of the same event.
 */
using Tarvenor.Model.ContinuousEvents;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Screens.Rewards;
using Tarvenor.Ui.Widgets.Buttons;

namespace Tarvenor.Ui.Screens.ContinuousEvents;

/// <summary>The tier that the player has just reached in the selected event, and its rewards.</summary>
public sealed class UiContinuousEventOverlay : UiServerDrivenView
{
    [Inject] public ContinuousEventsModel ContinuousEventsModel { get; set; }

    [Authored] public UiContinuousEvent m_event;
    [Authored] public Text m_completedText, m_rewardsText;
    [Authored] public UiButton m_closeButton, m_gotoButton;
    [Authored] public UiRewardList m_rewardsList;

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        m_closeButton.SetClickCallback(Close);
        m_gotoButton.SetClickCallback(GoToEvent);
    }

    protected override void AddListeners()
    {
        base.AddListeners();
        // Without a valid selection nothing is filled in.
        if (SelectionModel.SelectedEvent is { IsValid: true } selected) Show(selected);
    }

    protected override void RemoveListeners()
    {
        // Keeps going back from a later dialog from showing the celebration again.
        DialogManager?.RemoveDialogFromHistory(DialogType.EventOverlay);
        base.RemoveListeners();
    }

    void Show(ContinuousEventIdentifier eventId)
    {
        // Turns the tier's number into an index: 3 gives index 2, and 0 stays at index 0. The
        // title adds the 1 again.
        int tier = Math.Max(0, ContinuousEventsModel.GetHighestTierShownToThePlayer(eventId) - 1);
        var rewards = Data.ContinuousEventsDataProvider.GetRewards(eventId.m_eventId, tier) ?? [];
        // Passes the points that the tier requires, not the player's own, so the bar stops at this
        // tier.
        m_event.Initialize(eventId, Data.ContinuousEventsDataProvider.GetRequiredPointsForTierIndex(eventId.m_eventId, tier));
        m_rewardsList.SetRewards(rewards);
        m_completedText.Value = UiTextTools.Fill("base.events.tier_completed", tier + 1);
        m_rewardsText.Value = rewards.Count > 1
            ? UiTextTools.Fill("base.events.rewards_unlocked", rewards.Count)
            : UiTextTools.Localize("base.events.reward_unlocked");
    }

    bool GoToEvent(UiButton button) => DialogType.EventDetails.OpenDialog(closeOthers: true);

    bool Close(UiButton button) => DialogType.EventOverlay.CloseDialog();
}
