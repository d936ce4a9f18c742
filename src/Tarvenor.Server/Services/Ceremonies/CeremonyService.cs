using Tarvenor.Server.Core.Pushing;
using Tarvenor.Server.Core.Services;
using Tarvenor.Server.Core.Worlds;
using Tarvenor.Server.Services.Items;
using Tarvenor.Server.Services.Modifiers;
using Tarvenor.Server.Services.Resources;
using Tarvenor.Server.StaticData;
using static Tarvenor.Proto.Response.CeremonyStatus;

namespace Tarvenor.Server.Services.Ceremonies;

/// <summary>Handles the requests of the sanctuary's screen.</summary>
[GameService("ceremony")]
sealed class CeremonyService(
    World world, CeremonyOffers offers, CeremonyWork work, ResourceBook resources, ItemBook items, ModifierBook modifiers, StaticDataBook definitions)
{
    const string RESHUFFLE_ITEM = "ITEM_SPECIAL_RESHUFFLECEREMONIES";
    /// <summary>In seconds: the tolerance for a client's clock that is ahead.</summary>
    const int TOLERANCE = 2;

    /// <summary>A ceremony that is paid in ankhs or is short enough to be free is claimed at once, even while another one is running.</summary>
    [Method("start")]
    Answer Start(long player, Req.Ceremony request)
    {
        var ceremony = Find(player, request.id);
        if (ceremony.Status != CeremonyStatus_OPEN) throw Refusal.WrongState();
        if (ceremony.Seconds <= FreeSeconds(player)) work.Claim(ceremony);
        else if (request.providedAnkhsCost > 0)
        {
            resources.PayAtOnce(player, [], ceremony.Seconds, request.providedAnkhsCost);
            work.Claim(ceremony);
        }
        else if (world.Table<CeremonyRow>().Of(player).Any(other => other.IsUnderWay)) throw Refusal.NoFreeQueue();
        else work.Start(ceremony);
        return ceremony.ToMessage();
    }

    [Method("cancel")]
    Answer Cancel(long player, Req.Ceremony request)
    {
        var ceremony = Find(player, request.id);
        if (ceremony.Status != CeremonyStatus_RUNNING) throw Refusal.WrongState();
        work.Cancel(ceremony);
        return ceremony.ToMessage();
    }

    [Method("request_worship")]
    Answer Claim(long player, Req.Ceremony request)
    {
        var ceremony = Find(player, request.id);
        if (!ceremony.IsUnderWay) throw Refusal.WrongState();
        if (ceremony.DoneAt - world.Now > FreeSeconds(player) + TOLERANCE) throw Refusal.TooEarly();
        work.Claim(ceremony);
        return ceremony.ToMessage();
    }

    /// <summary>Uses a reshuffle item or charges its price. The free reshuffle needs no request, because it happens when the offers expire.</summary>
    [Method("generate")]
    Answer Generate(long player, Req.Ceremony request, PushQueue push)
    {
        var price = definitions.Item(RESHUFFLE_ITEM)!.cost!;
        if (items.Count(player, RESHUFFLE_ITEM) > 0) items.Take(player, RESHUFFLE_ITEM, 1, push);
        else if (request.providedAnkhsCost >= price.amount) resources.Pay(player, price);
        else throw request.providedAnkhsCost > 0 ? Refusal.PriceChanged() : Refusal.TooEarly();
        offers.Reshuffle(player, push);
        return Answer.Ack;
    }

    CeremonyRow Find(long player, long id) => world.Table<CeremonyRow>().Get(player, id) ?? throw Refusal.UnknownId();
    long FreeSeconds(long player) => modifiers.Sum(player, Shr.ModifierTarget.ModifierTarget_CEREMONY_FREE_SPEED_UP_TIME).OfWhole(0);
}
