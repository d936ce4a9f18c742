/*
 * Serves as one of two kinds of list row, chosen by which Initialize overload is called: tier and
 * points make a headline, a reward fills the item slot.
 */
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Items;
using Tarvenor.Ui.Widgets.Lists;

namespace Tarvenor.Ui.Screens.ScheduledEvents;

/// <summary>A row with a reward, or the headline above the rewards of a tier.</summary>
public sealed class UiScheduledEventRewardListEntry : UiListEntry
{
    public enum Mode
    {
        Reward = 0,
        Headline = 1,
    }

    const string LOCAKEY_FORMAT_HEADLINE = "base.scheduled_event.reward_tier_headline";
    const string LOCAKEY_FORMAT_POINTS = "base.scheduled_event.reward_tier_points";

    [Authored] public SceneObject m_rewardContainer, m_headlineContainer;
    [Authored] public UiItemSlot m_itemSlot;
    [Authored] public Text m_headline, m_points;

    public void Initialize(int tier, int neededPoints)
    {
        SetMode(Mode.Headline);
        // Tiers count from 0 in the code and from 1 on the screen, so tier 0 reads as 1.
        m_headline.Value = UiTextTools.Fill(LOCAKEY_FORMAT_HEADLINE, tier + 1);
        m_points.Value = UiTextTools.Fill(LOCAKEY_FORMAT_POINTS, UiTextTools.FormatResourceValue((long)neededPoints));
    }

    public void Initialize(Resp.Reward reward)
    {
        SetMode(Mode.Reward);
        m_itemSlot.SetReward(reward.category, reward.type, (int)reward.amount);
    }

    /// <summary>
    /// Both containers are set on each call, so a row that changes its kind does not keep showing
    /// the other one.
    /// </summary>
    void SetMode(Mode mode)
    {
        m_rewardContainer.SetActive(mode == Mode.Reward);
        m_headlineContainer.SetActive(mode == Mode.Headline);
    }
}
