/*
 * Shows one gift of the pooled list and lets the player claim it. Updates with gift data run
 * ShowGift, which looks up the gift for the row's index and draws it through Show, or the loading
 * state if it is not there yet. Each second UpdateTime moves the countdown and asks the server
 * about a gift whose time is up. A claim goes through AllianceOrders; when the gift later comes
 * back as claimed, the row celebrates. m_giftId and m_lastGiftState tie these steps together.
 */
using System.Collections;
using Tarvenor.Model.Alliances;
using Tarvenor.Services.Sounds;
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Formatters;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.Items;
using Tarvenor.Ui.Widgets.Lists;
using static Tarvenor.Proto.Response.AllianceGiftStatus;

namespace Tarvenor.Ui.Screens.Alliances.Gifts;

/// <summary>A row for one gift: the time left to claim it, or its contents once it has been claimed.</summary>
public sealed class UiAllianceGiftEntry : UiPooledListEntry<UiIndexedListEntryData>
{
    /// <summary>
    /// The updates that redraw the gift. The tick each second is left out, so it moves just the
    /// countdown.
    /// </summary>
    const UiLogicEventType CONTENT_UPDATE_EVENT_TYPE = UiLogicEventType.AllianceGiftsData | UiLogicEventType.WasDirty | UiLogicEventType.InitialUpdate;
    /// <summary>The prefix of gifts from purchases by other members.</summary>
    const string PREMIUM_PREFIX = "ALLIANCEGIFT_PAYMENTREWARD_";

    /// <summary>
    /// One instance for all rows, so that a celebration does not allocate a new one.
    /// </summary>
    static readonly WaitSeconds s_waitTime = new(0.1f);

    [Authored] public ParticleSystem m_claimParticles;
    [Authored] public UiItemSlot m_icon;
    [Authored] public UiTimeFormatter m_time;
    /// <summary>The parent of the countdown and the button.</summary>
    [Authored] public SceneObject m_claimableState;
    [Authored] public UiButton m_claimButton;
    [Authored] public Text m_claimState;
    [Authored] public RowPart m_row;
    [Authored] public SceneObject m_loading, m_loaded;

    /// <summary>
    /// -1 stands for a row without a gift.
    /// </summary>
    long m_giftId = -1;
    /// <summary>
    /// The status at the last complete draw, by which Show recognises the change from open to
    /// claimed.
    /// </summary>
    Resp.AllianceGiftStatus m_lastGiftState;

    [Inject] public AllianceOrders Orders { get; set; }
    [Inject] public RequestAlliancesGiftUpdateSignal RequestGiftUpdateSignal { get; set; }

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        if ((updateType & CONTENT_UPDATE_EVENT_TYPE) != 0) ShowGift();
        UpdateTime();
    }

    protected override void AddListeners()
    {
        base.AddListeners();
        UpdateEventType(CONTENT_UPDATE_EVENT_TYPE | UiLogicEventType.OneSecondUpdate);
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        m_claimButton.SetClickCallback(OnClaim);
    }

    protected override void OnDataChanged()
    {
        base.OnDataChanged();
        NotifyDirty(delayedUpdate: false);
    }

    void ShowGift()
    {
        long id = GetEntryData(Index) is { m_index: var index } ? Data.AllianceDataProvider.GetGiftIdAt(index) : -1;
        // The row may have been reused. If it showed an open gift and now shows another one that
        // was claimed long ago, the old state would set off a celebration for it. The comparison
        // needs the former id, so it comes before the assignment.
        if (id != m_giftId) m_lastGiftState = AllianceGiftStatus_INVALID;
        m_giftId = id;
        // Both a missing gift and one without its content lead to the loading state.
        bool isLoaded = Data.AllianceDataProvider.GetGift(id) is { } gift && Show(gift);
        m_loading.SetActive(!isLoaded);
        m_loaded.SetActive(isLoaded);
    }

    /// <summary>Returns false for an open or lost gift whose content has not arrived.</summary>
    bool Show(Resp.AllianceGift gift)
    {
        m_row.Mark = gift.giftType.StartsWith(PREMIUM_PREFIX, StringComparison.Ordinal) ? Theme.Gold400 : null;
        Disabled = gift.status == AllianceGiftStatus_EXPIRED;
        bool isOpen = gift.status == AllianceGiftStatus_OPEN;
        m_claimableState.SetActive(isOpen);
        m_claimState.SceneObject.SetActive(!isOpen);
        if (isOpen)
        {
            // The key contains the gift's id, so it has to be set anew whenever the row shows
            // another gift.
            m_claimButton.SetOrder(AllianceOrders.KeyOfGift(gift.id));
            m_icon.SetGift(gift.giftType, amount: 0);
        }
        else
        {
            m_claimState.Value = UiTextTools.Localize($"base.alliances.{gift.status}");
            // Returns before m_lastGiftState is updated. If a claimed gift arrives first without
            // its content, the state stays open, and the celebration follows once the content is
            // there.
            if (gift.reward?.reward is not { } reward) return false;
            m_icon.SetReward(reward.category, reward.type, (int)reward.amount);
            if (gift.status == AllianceGiftStatus_CLAIMED && m_lastGiftState == AllianceGiftStatus_OPEN) Celebrate();
        }
        m_lastGiftState = gift.status;
        return true;
    }

    /// <summary>The server decides whether a gift has expired, so the client's clock only affects the display.</summary>
    void UpdateTime()
    {
        // A claimed or expired gift has its countdown hidden and needs no time.
        if (m_giftId == -1 || !m_claimableState.ActiveSelf) return;
        m_time.RemainingSeconds = (long)Data.AllianceDataProvider.GetGiftRemainingTime(m_giftId);
        if (m_time.RemainingSeconds > 0) return;
        // Hiding the countdown also ends the check above, so the request goes out once and not
        // again every second. If a redraw still finds the gift open, the countdown returns and the
        // request is repeated.
        m_claimableState.SetActive(false);
        RequestGiftUpdateSignal.Dispatch(m_giftId);
    }

    bool OnClaim(UiButton button)
    {
        // Kept in a local because the row may show another gift by the time the order fails.
        long gift = m_giftId;
        return Orders.ClaimGift(gift, failed: failure =>
        {
            // Asks for the gift's real state if the claim has certainly not gone through.
            if (!failure.MayBeDone) RequestGiftUpdateSignal.Dispatch(gift);
        });
    }

    /// <summary>
    /// Runs only for a change that this row has seen itself, so gifts that were already claimed
    /// when the page opened stay quiet. The row's list must be a UiAllianceGiftsList, which then
    /// scrolls on from this index.
    /// </summary>
    void Celebrate()
    {
        GameSounds.Play(GameSound.Reward);
        m_claimParticles.Play();
        StartCoroutine(AnimateToInventory());
        ((UiAllianceGiftsList)List).ScrollList(Index);
    }

    /// <summary>Waits for the new picture before it flies to the inventory.</summary>
    IEnumerator AnimateToInventory()
    {
        yield return s_waitTime;
        m_icon.AnimateToInventory();
    }
}
