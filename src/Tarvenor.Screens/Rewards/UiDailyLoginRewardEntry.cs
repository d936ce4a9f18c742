/*
 * Shows the gift of one day and plays out its claiming. The dialog calls SetDay at every refill,
 * which loads picture and reward and passes the day's state to SetState. A click on the claim
 * button only places the order; the claim counts as done when a later SetDay finds Claimed after
 * ReadyToBeClaimed. That change, seen by comparing with m_state, starts the flight and the delayed
 * closing, except for chests.
 */
using Tarvenor.Model.DailyLogins;
using Tarvenor.Services.Trackers;
using Tarvenor.Ui.Data.Rewards;
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Tooltips;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.Items;
using Tarvenor.Ui.Widgets.Lists;
using Tarvenor.Vocabulary.Converters;

namespace Tarvenor.Ui.Screens.Rewards;

/// <summary>The gift of one day. After it was claimed it flies to its stock, and the dialog closes.</summary>
public sealed class UiDailyLoginRewardEntry : UiListEntry
{
    const int PICTURES = 7;
    const float CLOSE_AFTER_CLAIM_SECONDS = 1;

    int m_day;
    RewardState m_state;

    [Inject] public DailyLoginOrders Orders { get; set; }

    [Authored] public RowPart m_row;
    [Authored] public Image m_dayImage;
    [Authored] public UiItemSlot m_reward;
    [Authored] public Text m_statusText;
    [Authored] public UiButton m_claimButton;
    /// <summary>The whole row.</summary>
    [Authored] public UiButton m_hintButton;

    public void SetDay(int day)
    {
        // If the entry is given another day, the old day's state must not make the new one look
        // freshly claimed. The dialog counts days from 1 and m_day starts at 0, so the first call
        // sets Invalid too.
        if (day != m_day) (m_day, m_state) = (day, RewardState.Invalid);
        // Later days share the last picture: day 9 shows login_7.
        m_dayImage.Sprite = Art.Icon($"reward/login_{Math.Min(day, PICTURES)}");
        if (Data.DailyLoginDataProvider.GetRewardForDay(day) is { } reward)
        {
            // Caps the amount before the cast: 3,000,000,000 becomes 2,147,483,647.
            m_reward.SetReward(reward.category, reward.type, (int)Math.Min(reward.amount, int.MaxValue));
            m_reward.m_itemCount!.SceneObject.SetActive(reward.amount > 1);
        }
        // Comes last, because SetState may animate the icon that has just been set.
        SetState(Data.DailyLoginDataProvider.GetStateForDay(day));
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        // Registering once is enough, even if the day changes: OnClaim and ShowHint read m_day
        // when they run.
        m_claimButton.SetClickCallback(OnClaim);
        m_claimButton.SetOrder(DailyLoginOrders.Key);
        TooltipTrigger.AddTo(m_hintButton, ShowHint);
    }

    /// <summary>What has been claimed behind the closed dialog must not fly, and close it again, at the next opening.</summary>
    protected override void OnDisabled()
    {
        m_state = RewardState.Invalid;
        base.OnDisabled();
    }

    /// <summary>What the gift is good for, and how to get it.</summary>
    void ShowHint()
    {
        if (Data.DailyLoginDataProvider.GetRewardForDay(m_day) is not { } reward) return;
        string use = UiEnumHelper.IsResourceReward(reward) ? "" : UiTextTools.GetItemDescription(reward.type);
        ToolTip?.Open(m_reward.m_name!.Value, use, Hint(), null, null, localize: false);
    }

    /// <summary>
    /// ReadyToBeClaimed and LockedForNextDay can share an arm because DescribeNextGift itself asks
    /// whether today's gift can be claimed.
    /// </summary>
    string Hint() => m_state switch
    {
        RewardState.Claimed => UiTextTools.Localize("base.daily_login.reward_claimed"),
        RewardState.Expired => UiTextTools.Localize("base.daily_login.reward_expired"),
        RewardState.Locked => UiTextTools.Localize("base.daily_login.locked_future_reward"),
        RewardState.ReadyToBeClaimed or RewardState.LockedForNextDay => UiDailyLoginRewardsDialog.DescribeNextGift(),
        _ => "",
    };

    void SetState(RewardState state)
    {
        // Only this change counts as a claim. Invalid to Claimed, as when the dialog opens on a
        // gift claimed earlier, just draws the row, and Claimed to Claimed at the next refill does
        // not fly again.
        if (state == RewardState.Claimed && m_state == RewardState.ReadyToBeClaimed)
        {
            LuminaAnswers.LogDailyLoginRewardClaimed(m_day);
            if (!IsChest()) FlyToInventory();
        }
        m_state = state;
        bool isReady = state == RewardState.ReadyToBeClaimed;
        m_claimButton.SceneObject.SetActive(isReady);
        m_row.Mark = isReady ? Theme.Positive : null;
        m_row.Closed = state == RewardState.Claimed;
        m_statusText.Value = state == RewardState.Claimed ? UiTextTools.Localize("base.daily_login.claimed") : "";
    }

    /// <summary>The unboxing overlay shows the contents of a chest, so a chest does not fly.</summary>
    bool IsChest() => Data.DailyLoginDataProvider.GetRewardForDay(m_day) is { } reward && !UiEnumHelper.IsResourceReward(reward)
        && Data.ItemsDataProvider.GetItemCategory(reward.type) is UiItemCategory.Chest or UiItemCategory.BoostChest;

    void FlyToInventory()
    {
        m_reward.m_icon.AnimateToInventory();
        // The delay leaves the icon a second to fly before its dialog goes.
        DelayedCall(CLOSE_AFTER_CLAIM_SECONDS, () => DialogManager?.CloseCurrent(DialogType.DailyLoginRewards));
    }

    bool OnClaim(UiButton button) => Orders.Claim(m_day);
}
