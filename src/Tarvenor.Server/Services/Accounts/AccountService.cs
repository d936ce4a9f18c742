/*
 * Handles the requests with which players rename themselves and link or unlink sign-ins of other
 * providers. The work is done by the books; LinkBook refuses by throwing. WorldLoop restores the
 * last commit if a step throws after a change, so a request takes effect completely or not at all.
 */
using Tarvenor.Server.Core.Pushing;
using Tarvenor.Server.Core.Services;
using Tarvenor.Server.Services.Items;
using Tarvenor.Server.Services.Resources;
using Tarvenor.Server.StaticData;

namespace Tarvenor.Server.Services.Accounts;

/// <summary>Changes of the account itself.</summary>
[GameService("account")]
sealed class AccountService(
    PlayerBook players, PlayerNames names, LinkBook links, ItemBook items, ResourceBook resources, StaticDataBook definitions)
{
    const string NAME_ITEM = "ITEM_SPECIAL_NICKNAME";

    /// <summary>Uses a rename item or, if the player has none, charges its price.</summary>
    [Method("change_name")]
    Answer ChangeName(long player, Req.NicknameChange request, PushQueue push)
    {
        // Comes before the payment. If that throws, the reload also takes back the new name.
        names.Change(player, request.nickname);
        if (items.Count(player, NAME_ITEM) > 0) items.Take(player, NAME_ITEM, 1, push);
        else resources.Pay(player, definitions.Item(NAME_ITEM)!.cost!);
        push.Save(player, players.Info(player));
        return Answer.Ack;
    }

    [Method("social_connect")]
    Answer Connect(ServiceCall call, Req.Connect request)
    {
        // The device id comes from the query, not the body. A missing one becomes "", which
        // LinkBook refuses.
        links.Connect(call.Player, request.socialNetwork, request.socialAccountId, call.Query["deviceId"].ToString(), request.forceChangeConnection);
        return Answer.Ack;
    }

    [Method("social_disconnect")]
    Answer Disconnect(long player, Req.Disconnect request)
    {
        links.Disconnect(player, request.socialNetwork, request.socialAccountId);
        return Answer.Ack;
    }
}
