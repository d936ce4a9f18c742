/*
 * Applies gift messages from the server to m_gifts and m_claimedGifts, and adjusts the counters
 * with them. Single gifts and pages go through InsertGiftToDict, while claims and rewards go
 * through SetGiftToClaimed, which moves the gift to m_claimedGifts. Both paths mark the sorted
 * list dirty before they send the change signal, so a listener that calls GetGifts gets a rebuilt
 * list.
 */
using static Tarvenor.Proto.Response.AllianceGiftStatus;

namespace Tarvenor.Model.Alliances;

/// <summary>How the server's news of gifts change the model.</summary>
public sealed partial class AllianceGiftsDataModel
{
    public void UpdateGift(Resp.AllianceGift gift)
    {
        // Compared before the gift is stored, because InsertGiftToDict replaces the held one and
        // its old status would be lost.
        if (m_gifts.GetValueOrNull(gift.id) is not { } held) GiftAddedSignal.Dispatch();
        else if (held.status != gift.status) GiftStatusChangedSignal.Dispatch(gift, held.status);
        InsertGiftToDict(gift, incrementCounter: true);
        NoteChange();
    }

    /// <summary>Stores a page of the list, and recounts all loaded gifts.</summary>
    public void UpdateGifts(List<Resp.AllianceGift> gifts, bool dispatchAddedEvents)
    {
        if (gifts.Count == 0 && ClaimableGiftsCount == 0 && ExpiredGiftsCount == 0) return;
        if (dispatchAddedEvents)
            foreach (var _ in gifts.Where(gift => GetGift(gift.id) == null)) GiftAddedSignal.Dispatch();
        // No counter is raised here, since the recount below sets both from m_gifts.
        foreach (var gift in gifts) InsertGiftToDict(gift, incrementCounter: false);
        ClaimableGiftsCount = m_gifts.Values.Count(gift => gift.status == AllianceGiftStatus_OPEN);
        ExpiredGiftsCount = m_gifts.Values.Count(gift => gift.status == AllianceGiftStatus_EXPIRED);
        NoteChange();
    }

    /// <summary>The server has deleted the gift because it was claimed.</summary>
    public void GiftClaimed(Resp.AllianceGift gift)
    {
        var held = m_gifts.GetValueOrNull(gift.id);
        if (held != null) SetGiftToClaimed(held);
        if (!ReferenceEquals(held, gift)) RecycleResponseObject(gift);
    }

    public void SetClaimedGiftReward(Resp.AllianceGiftReward reward)
    {
        if (m_gifts.GetValueOrNull(reward.giftId) is not { } gift)
        {
            RecycleResponseObject(reward);
            return;
        }
        // Set before the move, so that listeners to the status signal already find the reward.
        gift.reward = reward;
        SetGiftToClaimed(gift);
    }

    void SetGiftToClaimed(Resp.AllianceGift gift)
    {
        // Only open gifts are in the claimable count, so it must not drop for another status.
        if (gift.status != AllianceGiftStatus_OPEN) return;
        gift.status = AllianceGiftStatus_CLAIMED;
        ClaimableGiftsCount--;
        m_gifts.MoveEntryTo(gift.id, m_claimedGifts);
        m_giftListDirty = true;
        GiftStatusChangedSignal.Dispatch(gift, AllianceGiftStatus_OPEN);
        AllianceGiftsDataModelChangedSignal.Dispatch();
    }

    void InsertGiftToDict(Resp.AllianceGift gift, bool incrementCounter)
    {
        // Read before the store below. If an open gift comes back expired, counts of 3 open and 1
        // expired become 2 and 2.
        bool wasOpen = m_gifts.GetValueOrNull(gift.id)?.status == AllianceGiftStatus_OPEN;
        bool isOpen = gift.status == AllianceGiftStatus_OPEN;
        if (wasOpen && !isOpen)
        {
            ClaimableGiftsCount--;
            if (gift.status == AllianceGiftStatus_EXPIRED) ExpiredGiftsCount++;
        }
        if (incrementCounter && isOpen && !wasOpen) ClaimableGiftsCount++;
        m_gifts[gift.id] = gift;
    }
}
