using Tarvenor.Server.Core.Pushing;
using Tarvenor.Server.Core.Services;
using Tarvenor.Server.Services.Modifiers;

namespace Tarvenor.Server.Services.Gifts;

/// <summary>Lists and claims gifts from allies.</summary>
[GameService("alliance")]
sealed class GiftService(GiftBook gifts, ModifierBook modifiers)
{
    /// <summary>What can be claimed comes first.</summary>
    [Method("list_gifts")]
    Answer List(long player, Req.AllianceRange request) =>
        new Resp.AllianceGifts { gifts = [.. gifts.Of(player).OrderBy(gifts.HasExpired).Skip(request.offset).Take(request.limit).Select(gifts.Message)] };

    [Method("request_giftupdate")]
    Answer Look(long player, Req.ClaimGift request) => gifts.Message(gifts.Own(player, request.id));

    [Method("claim_gift")]
    Answer Claim(long player, Req.ClaimGift request, PushQueue push) => gifts.Claim(gifts.Own(player, request.id), push);

    /// <summary>Only for VIPs. Clients count the pushed rewards; a count in the response would make them drop the gifts that they show.</summary>
    [Method("claim_gifts")]
    Answer ClaimAll(long player, PushQueue push)
    {
        if (modifiers.Sum(player, Shr.ModifierTarget.ModifierTarget_ALLIANCE_GIFT_MULTI_COLLECT).Of(0) < 1) throw Refusal.RequirementMissing();
        foreach (var gift in gifts.Of(player).Where(gift => !gifts.HasExpired(gift)).ToArray()) push.Save(player, gifts.Claim(gift, push));
        return Answer.Ack;
    }

    [Method("delete_expired_gifts")]
    Answer RemoveExpired(long player, PushQueue push)
    {
        gifts.RemoveExpired(player);
        push.Save(player, gifts.Count(player));
        return Answer.Ack;
    }
}
