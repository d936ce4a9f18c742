/*
 * Shows the rewards, claim button and link button of one mail at a time. Initialize sets the mail
 * and its type, which selects the mailbox behind Box, and requests an update; UpdateContent then
 * reads everything afresh from that mailbox. Closing the view resets the id to NONE, and until the
 * next Initialize updates do nothing.
 */
using Tarvenor.Model.Mails;
using Tarvenor.Ui.Data.Mails;
using Tarvenor.Ui.Framework.Boxes;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Screens.Rewards;
using Tarvenor.Ui.Widgets.Buttons;

namespace Tarvenor.Ui.Screens.Mails;

/// <summary>The attachments of an opened mail: rewards to claim, and a link.</summary>
public sealed class UiMail : UiServerDrivenView
{
    const long NONE = -1;

    [Authored] public UiRewardList m_rewards;
    [Authored] public UiButton m_btClaim, m_btLink;
    [Authored] public SceneObject m_rewardsContainer, m_claimContainer, m_buttonContainer;

    long m_mailId = NONE;
    UiMailType m_mailType;

    [Inject] public MailOrders Orders { get; set; }

    IMailDataProvider Box => Data.GetMailBox(m_mailType);

    public void Initialize(long mailId, UiMailType type)
    {
        (m_mailId, m_mailType) = (mailId, type);
        if (mailId != NONE) NotifyDirty(delayedUpdate: false);
    }

    public override void UpdateContent(UiLogicEventType updateType)
    {
        // Without a mail there is nothing to ask the mailbox for; the update of the base class is
        // skipped too.
        if (m_mailId == NONE) return;
        var rewards = GetRewards();
        m_rewardsContainer.SetActive(rewards.Count > 0);
        m_claimContainer.SetActive(Box.CanClaimRewards(m_mailId));
        if (rewards.Count > 0) m_rewards.SetRewards(rewards);
        // Set at each update, because the key contains the mail id and the view is reused for
        // other mails.
        m_btClaim.SetOrder(MailOrders.ClaimKey(m_mailId));
        m_buttonContainer.SetActive(Box.GetButtonText(m_mailId) != "");
        base.UpdateContent(updateType);
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        UpdateEventType(UiLogicEventType.MailData | UiLogicEventType.SystemMessagesData);
        // Set once is enough: both callbacks read m_mailId at the click, so they follow a later
        // Initialize.
        m_btClaim.SetClickCallback(OnBtClaim);
        m_btLink.SetClickCallback(OnBtLink);
    }

    protected override void OnDisabled()
    {
        base.OnDisabled();
        // Also keeps the answer to a claim from starting its animation after the view is opened
        // for another mail.
        m_mailId = NONE;
    }

    List<Resp.Reward> GetRewards()
    {
        var rewards = new List<Resp.Reward>();
        // The mailbox gives no count, so the index rises until GetReward returns false: true for 0
        // and 1 and false for 2 gives two rewards.
        for (int i = 0; Box.GetReward(m_mailId, i, out string? category, out string? type, out int amount); i++)
            rewards.Add(new() { category = category!, type = type!, amount = amount });
        return rewards;
    }

    /// <summary>By the time of the answer, another mail may be open.</summary>
    bool OnBtClaim(UiButton button)
    {
        // The callback compares this copy with the field: if mail 12 is claimed and 15 is open
        // when the answer comes, nothing is animated.
        long id = m_mailId;
        return Orders.Claim(id, done: () =>
        {
            if (IsActiveAndEnabled && m_mailId == id) m_rewards.AnimatedToInventory();
        });
    }

    bool OnBtLink(UiButton button) => WebPages.Open(Box.GetButtonLinkUrl(m_mailId));
}
