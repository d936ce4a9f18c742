/*
 * Rebuilds one row per tier of the selected event and marks the tiers that the achieved points
 * cover. A ContinuousEventUpdatedSignal only marks the list dirty; the rows are filled in
 * UpdateContent.
 */
using Tarvenor.Model.ContinuousEvents;
using Tarvenor.Ui.Widgets.Lists;

namespace Tarvenor.Ui.Screens.ContinuousEvents;

/// <summary>The rewards of each tier of the selected event.</summary>
public sealed class UiContinuousEventsRewardsList : UiList
{
    [Inject] public ContinuousEventUpdatedSignal ContinuousEventUpdatedSignal { get; set; }

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        var (events, selected) = (Data.ContinuousEventsDataProvider, SelectionModel.SelectedEvent);
        // Not `ContinuousEventPoints`: an alliance's event rewards players without an alliance for their own deeds.
        long points = events.GetAchievedPoints(selected);
        BeginRefill();
        for (int tier = 0; tier < events.GetAmountOfTiers(selected.m_eventId); tier++)
        {
            // Meeting the requirement exactly is enough: at 500 points, tiers that need 200 and
            // 500 are completed, and one that needs 501 is not.
            bool isCompleted = points >= events.GetRequiredPointsForTierIndex(selected.m_eventId, tier);
            ((UiContinuousEventsRewardEntry)AddEntry()).Initialize(selected, tier, isCompleted);
        }
        EndRefill();
    }

    protected override void AddListeners()
    {
        base.AddListeners();
        ContinuousEventUpdatedSignal.AddListener(OnEventUpdate);
    }

    protected override void RemoveListeners()
    {
        ContinuousEventUpdatedSignal.RemoveListener(OnEventUpdate);
        base.RemoveListeners();
    }

    /// <summary>
    /// Both arguments are ignored, so an update of an event that is not selected also marks the
    /// list dirty.
    /// </summary>
    void OnEventUpdate(ContinuousEventIdentifier eventId, UiContinuousEventUpdateSource source) => NotifyDirty();
}
