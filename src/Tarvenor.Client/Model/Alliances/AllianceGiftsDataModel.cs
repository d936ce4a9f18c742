using Tarvenor.Core;
using Tarvenor.Frame;
using static Tarvenor.Proto.Response.AllianceGiftStatus;

namespace Tarvenor.Model.Alliances;

/// <summary>Gifts that members got for each other. They are only counted until the player looks at the list, which loads them.</summary>
public sealed partial class AllianceGiftsDataModel : TvModel
{
    static readonly Comparison<Resp.AllianceGift> s_byExpiry =
        (a, b) => (a.status == AllianceGiftStatus_EXPIRED, a.expiresAt, a.id).CompareTo((b.status == AllianceGiftStatus_EXPIRED, b.expiresAt, b.id));

    readonly ProtobufDictionary<long, Resp.AllianceGift> m_gifts;
    /// <summary>Gifts that were claimed since they were loaded.</summary>
    readonly ProtobufDictionary<long, Resp.AllianceGift> m_claimedGifts;
    readonly List<Resp.AllianceGift> m_giftsList = new(64);
    bool m_giftListDirty = true;

    public AllianceGiftsDataModel() => (m_gifts, m_claimedGifts) = (new(this, 16), new(this, 16));

    [Inject] public AllianceGiftsDataModelChangedSignal AllianceGiftsDataModelChangedSignal { get; set; }
    [Inject] public AlliancesGiftAddedSignal GiftAddedSignal { get; set; }
    [Inject] public AlliancesGiftStatusChangedSignal GiftStatusChangedSignal { get; set; }

    public int ClaimableGiftsCount { get; private set; }
    /// <summary>Those that are not deleted yet.</summary>
    public int ExpiredGiftsCount { get; private set; }
    public int ClaimedGiftsCount => m_claimedGifts.Count;

    /// <summary>Takes over the server's counts and drops what was loaded, so that the list loads it again.</summary>
    public void Initialize(int claimableGifts, int expiredGiftsCount)
    {
        Reset(false);
        ClaimableGiftsCount = claimableGifts;
        ExpiredGiftsCount = expiredGiftsCount;
        AllianceGiftsDataModelChangedSignal.Dispatch();
    }

    public void Reset(bool dispatchEvent)
    {
        m_giftsList.Clear();
        m_gifts.Clear();
        m_claimedGifts.Clear();
        ClaimableGiftsCount = ExpiredGiftsCount = 0;
        m_giftListDirty = true;
        if (dispatchEvent) AllianceGiftsDataModelChangedSignal.Dispatch();
    }

    /// <summary>In the order in which they expire, behind them the expired ones.</summary>
    public List<Resp.AllianceGift> GetGifts()
    {
        if (!m_giftListDirty) return m_giftsList;
        m_gifts.RebuildListFromValues(m_giftsList, ref m_giftListDirty);
        m_claimedGifts.AddValuesToList(m_giftsList);
        m_giftsList.Sort(s_byExpiry);
        return m_giftsList;
    }

    public Resp.AllianceGift? GetGiftAt(int index) => GetGifts().ElementAtOrDefault(index);
    public Resp.AllianceGift? GetGift(long id) => m_gifts.GetValueOrNull(id) ?? m_claimedGifts.GetValueOrNull(id);
    public int GetCurrentlyLoadedGiftsCount() => m_gifts.Count + m_claimedGifts.Count;
    public int GetTotalGiftCount() => ClaimableGiftsCount + ExpiredGiftsCount + ClaimedGiftsCount;

    /// <param name="onlyClaimed">Keeps the expired ones.</param>
    public void CleanUpGifts(bool onlyClaimed)
    {
        bool isChanged = m_claimedGifts.Count > 0;
        m_claimedGifts.Clear();
        if (!onlyClaimed)
        {
            isChanged |= ExpiredGiftsCount > 0;
            foreach (long id in m_gifts.Values.Where(gift => gift.status == AllianceGiftStatus_EXPIRED).Select(gift => gift.id).ToList()) m_gifts.Remove(id);
            ExpiredGiftsCount = 0;
        }
        if (isChanged) NoteChange();
    }

    void NoteChange()
    {
        m_giftListDirty = true;
        AllianceGiftsDataModelChangedSignal.Dispatch();
    }
}
