/*
 * Lets a developer set the token balance and add stock without paying. Both commands act on the
 * player's own alliance and go through ShopBook, so the members are notified as after normal
 * changes.
 */
using Tarvenor.Server.Core.Pushing;
using Tarvenor.Server.Core.Services;
using Tarvenor.Server.Developer;
using Tarvenor.Server.Services.Alliances;
using Tarvenor.Server.StaticData;

namespace Tarvenor.Server.Services.AllianceShops;

/// <summary>Developer commands for the shop and the tokens of the player's alliance.</summary>
[DeveloperCommands]
sealed class ShopCommands(ShopBook shops, AllianceGate gate, StaticDataBook definitions)
{
    const string TOKEN = "ALLIANCE_TOKEN";

    /// <summary>Tokens are the only resource of an alliance.</summary>
    [Method("alliance/resource/set")]
    Answer SetResources(long player, Req.GenericMessage request, PushQueue push)
    {
        var alliance = gate.Own(player);
        if (request.fields.Find(field => field.key.EndsWith(TOKEN, StringComparison.Ordinal)) is not { } tokens) throw Refusal.UnknownName();
        // AddTokens expects a difference, not a total: setting 200 when the balance is 500 adds
        // -300.
        shops.AddTokens(alliance, request.Number(tokens.key) - shops.Of(alliance).Tokens, push);
        return Answer.Ack;
    }

    [Method("alliance/inventory/add")]
    Answer AddItem(long player, Req.ItemBuy request, PushQueue push)
    {
        var alliance = gate.Own(player);
        if (!definitions.Data.allianceShop!.supplierItemIds.Contains(request.itemId)) throw Refusal.UnknownId();
        if (request.amount < 1) throw Refusal.LimitReached();
        // Move leaves the acting player out of its push, and the answer is a mere acknowledgement,
        // so the player's copy is sent here.
        push.Save(player, shops.Move(alliance, player, request.itemId, request.amount, push));
        return Answer.Ack;
    }
}
