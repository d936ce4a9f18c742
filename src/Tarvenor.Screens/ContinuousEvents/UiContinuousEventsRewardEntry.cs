using Tarvenor.Model.ContinuousEvents;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Screens.Rewards;
using Tarvenor.Ui.Widgets.Lists;

namespace Tarvenor.Ui.Screens.ContinuousEvents;

/// <summary>The rewards of one tier. A check mark shows that they have been earned.</summary>
public sealed class UiContinuousEventsRewardEntry : UiListEntry
{
    [Authored] public Text m_tier;
    [Authored] public UiRewardList m_items;
    [Authored] public Image m_checkMark;

    public void Initialize(ContinuousEventIdentifier eventId, int tier, bool isCompleted)
    {
        m_tier.Value = UiTextTools.Fill("base.events.tier", tier + 1);
        m_items.FindEntriesAfterListCloned<UiRewardListEntry>(null);        // The row may be a clone of one that was in use.
        m_items.SetRewards(Data.ContinuousEventsDataProvider.GetRewards(eventId.m_eventId, tier) ?? []);
        m_checkMark.SceneObject.SetActive(isCompleted);
    }
}
