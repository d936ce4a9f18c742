/*
 * Shows one donation option in a reusable list entry and handles the click on its price.
 * Initialize stores the power and the index, then reads the option and fills the reward slots and
 * the button. The click handler reads the option again instead of relying on what is displayed,
 * then asks about a locked cooldown, asks about missing resources, or sends the donation.
 * FlyRewards is handed to that order as a callback and animates the slots that are active.
 */
using Tarvenor.Model.DivinePowers;
using Tarvenor.Rules;
using Tarvenor.Ui.Data.Powers;
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Tooltips;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.Items;
using Tarvenor.Ui.Widgets.Lists;
using Tarvenor.Ui.Widgets.Prices;

namespace Tarvenor.Ui.Screens.Temples;

/// <summary>One donation option: what the donor and the alliance get for it, and the button with its price.</summary>
public sealed class UiDivinePowerDonationEntry : UiListEntry
{
    const string CATEGORY_ITEM = "ITEM", ITEMTYPE_ALLIANCE_XP = "ITEM_ALLIANCE_XP", ITEMTYPE_ALLIANCE_TOKEN = "ITEM_ALLIANCE_TOKEN";
    const float PROGRESS_FLY_DURATION_MODIFIER = -0.4f;

    string m_divinePowerId = "";
    int m_donationIndex;
    UiResourceType m_currentResourceType;
    /// <summary>The names of the rewards on the server, in the order of their slots.</summary>
    string[] m_rewardTypes = [];

    [Inject] public ResearchOrders Orders { get; set; }

    /// <summary>The donor's reward, the alliance's experience, and the tokens.</summary>
    [Authored] public UiItemSlot[] m_rewards = [];
    [Authored] public ButtonPart m_donateLook;
    [Authored] public UiButton m_btDonate;
    [Authored] public Transform m_progressFlyTarget;

    static IDivinePowersDataProvider Powers => Data.DivinePowersDataProvider;
    /// <summary>
    /// Worked out on each access, so a click uses the level of that moment and not the one from
    /// Initialize.
    /// </summary>
    int NextLevel => Powers.GetLevel(m_divinePowerId) + 1;

    /// <summary>
    /// Meaningful only after Initialize, which sets the field through an out argument.
    /// </summary>
    public UiResourceType GetResourceType() => m_currentResourceType;

    public void Initialize(string id, int index)
    {
        m_divinePowerId = id;
        m_donationIndex = index;
        // False means that the option is not revealed: the button disappears and the rewards are
        // shown with question marks.
        bool isKnown = Powers.GetDonationOption(id, NextLevel, index, out m_currentResourceType, out int amount, out float factor);
        m_btDonate.SceneObject.SetActive(isKnown);
        // The favourite bonus is added to the factor, not multiplied with it: a factor of 1.5 and
        // a bonus of 0.25 give 1.75.
        ShowRewards(factor + (Powers.IsFavourite(id) ? Data.StartupDataModel.GetDonationBonusWhenFavorite() : 0), isKnown);
        if (!isKnown) return;
        m_btDonate.SetOrder(ResearchOrders.KeyOf(Powers.GetGroup(id)));
        m_donateLook.Kind = m_currentResourceType == UiResourceType.Ankh ? ButtonKind.Instant : ButtonKind.Green;
        m_donateLook.Picture!.Sprite = Art.Glyph(Art.Of(m_currentResourceType));
        UiPriceTag.Show(m_donateLook, m_currentResourceType, amount);
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        m_btDonate.SetClickCallback(OnBtDonate);
        for (int i = 0; i < m_rewards.Length; i++)
        {
            // Closures share the variable of a for loop, so without this copy each tooltip would
            // use the final value of i, which is past the end. The reward type itself is looked up
            // on the click and so matches the latest Initialize.
            int slot = i;
            TooltipTrigger.AddTo(m_rewards[i].Get<UiButton>()!, () => ExplainReward(m_rewardTypes[slot]));
        }
    }

    /// <summary>An option that is still hidden shows its rewards without amounts.</summary>
    void ShowRewards(float multiplier, bool isKnown)
    {
        // The order decides the slots: the donor's rewards first, then experience, then tokens. A
        // null reward list counts as empty.
        List<(string Category, string Type, long Amount)> rewards =
        [
            .. (Powers.GetPlayerDonationRewards(m_divinePowerId, NextLevel) ?? []).Select(reward => (reward.category, reward.type, reward.amount)),
            (CATEGORY_ITEM, ITEMTYPE_ALLIANCE_XP, Powers.GetAllianceXpGainFromDonation(m_divinePowerId, NextLevel)),
            (CATEGORY_ITEM, ITEMTYPE_ALLIANCE_TOKEN, Powers.GetDonationCost(out _, m_divinePowerId, NextLevel, 0)),
        ];
        // Empty rewards go before the slots are assigned, so later ones move up. The types are
        // taken from the shortened list to keep the same indexes as the slots.
        rewards.RemoveAll(reward => reward.Amount < 1);
        m_rewardTypes = [.. rewards.Select(reward => reward.Type.ToUpperInvariant())];
        for (int i = 0; i < m_rewards.Length; i++)
        {
            m_rewards[i].SceneObject.SetActive(i < rewards.Count);
            if (i >= rewards.Count) continue;
            // The multiplier is applied before rounding: 1.25 times 10 is 12.5 and shows as 12.
            m_rewards[i].SetDonationReward(rewards[i].Category, rewards[i].Type, (int)GameRound.Down(multiplier * rewards[i].Amount));
            if (isKnown) continue;
            // Has to follow SetDonationReward, which was given the real amount.
            m_rewards[i].m_resourceAmount!.Value = "?";
            m_rewards[i].m_resourceAmount!.SceneObject.SetActive(true);
        }
    }

    static void ExplainReward(string type) =>
        ToolTip?.Open(UiTextTools.GetItemName(type), UiTextTools.GetItemDescription(type), null, null, localize: false);

    bool OnBtDonate(UiButton button)
    {
        // The option may have gone or changed its price since it was drawn, so its resource and
        // amount are fetched anew.
        if (!Powers.GetDonationOption(m_divinePowerId, NextLevel, m_donationIndex, out var resource, out int amount, out _)) return false;
        Powers.GetDonationCooldown(out _, out bool isLocked);
        // The cooldown is checked before the resources, so a locked player is not asked to get
        // more of them first. The reset cost is read again on confirmation, because the box may
        // have been open for a while.
        if (isLocked)
            MessageBox?.ShowAllianceDonationCooldownActive(Powers.GetDonationCooldownResetCost(),
                _ => Orders.ResetCooldown(Powers.GetDonationCooldownResetCost()));
        else if (Data.CityResourcesDataProvider.GetValue(resource) < amount) MessageBox?.ShowGetMoreResourcesConfirmation(resource, amount);
        else return Orders.Donate(m_divinePowerId, Powers.GetGroup(m_divinePowerId), NextLevel, m_donationIndex, resource, amount, FlyRewards);
        // Reached after either message box; no donation has been sent by this click.
        return false;
    }

    void FlyRewards()
    {
        // The first slot flies to the inventory, the others to the donation progress.
        if (m_rewards[0].IsActiveAndEnabled) m_rewards[0].AnimateToInventory();
        foreach (var shared in m_rewards.Skip(1).Where(slot => slot.IsActiveAndEnabled))
            shared.AnimateToArbitrary(m_progressFlyTarget, PROGRESS_FLY_DURATION_MODIFIER);
    }
}
