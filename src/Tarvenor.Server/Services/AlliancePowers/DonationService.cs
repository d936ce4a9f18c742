/*
 * Lets members donate for their alliance's research and end their donation cooldown for ankhs.
 * InNeed admits powers that can still take donations, which also guarantees the next level that
 * the later steps rely on. Donate then checks the lock and the price, takes the payment, lets
 * DonationWork apply the donation, and pushes the new cooldown and offer.
 */
using Tarvenor.Rules.Alliances;
using Tarvenor.Server.Core.Pushing;
using Tarvenor.Server.Core.Services;
using Tarvenor.Server.Core.Worlds;
using Tarvenor.Server.Services.Alliances;
using Tarvenor.Server.Services.Resources;
using Tarvenor.Server.StaticData;
using static Tarvenor.Proto.Shared.ResourceName;

namespace Tarvenor.Server.Services.AlliancePowers;

/// <summary>Donations of members for their alliance's research. Each one prolongs the cooldown, until the player has to wait or pay.</summary>
[GameService("alliance")]
sealed class DonationService(
    World world, AlliancePowerBook powers, AllianceResearch research, DonationOptions options, DonationWork work, DonorBook donors, AllianceGate gate,
    ResourceBook resources, StaticDataBook definitions)
{
    [Method("divinepower/donation/options")]
    Answer ListOptions(long player, Req.DivinePower request, PushQueue push)
    {
        var alliance = gate.Own(player);
        push.Save(player, options.Of(player, alliance, InNeed(alliance, request.id)));
        return Answer.Ack;
    }

    [Method("divinepower/donation/donate")]
    Answer Donate(long player, Req.DivinePowerDonation request, PushQueue push)
    {
        var alliance = gate.Own(player);
        var power = InNeed(alliance, request.divinePower?.id ?? "");
        if (donors.IsLocked(player)) throw Refusal.TooEarly();
        // Expects exactly one cost, equal to a price that the server computes itself. The refusals
        // up to here come before Pay, so a rejected donation neither costs nor earns anything.
        if (request.suppliedDonationCosts is not [var price] || options.Find(alliance, power, request.donationIndex, price) is not { } option)
            throw Refusal.PriceChanged();
        resources.Pay(player, price);
        var row = work.Give(player, alliance, power, option.rewardFactor, push);
        push.Save(player, donors.Cooldown(player));
        // Giving has raised the player's donation count, so the offer has changed. Once the goal
        // is reached, there is nothing left to offer.
        if (research.NeedsDonations(alliance, power)) push.Save(player, options.Of(player, alliance, power));
        return powers.Message(row);
    }

    [Method("divinepower/cooldown/reset")]
    Answer ResetCooldown(long player, Shr.Cost request, PushQueue push)
    {
        if (!donors.IsLocked(player)) return Answer.Ack;           // it has ended while the player was asked
        long rest = donors.Get(player).CooldownUntil - world.Now;
        int price = DonationRules.PriceOfReset(rest, definitions.Data.allianceDivinePowerDonationCooldownPerMinuteResetPremiumCost);
        // The amount in the request is the most that the player agreed to. If the current price is
        // lower, just that is paid.
        if (price > request.amount) throw Refusal.PriceChanged();
        resources.Pay(player, Price.In(ResourceName_ANKHS, price));
        // The end is reset along with the lock. Otherwise the next donation would add to the old
        // cooldown and could lock the player again at once.
        var donor = donors.Edit(player);
        (donor.IsLocked, donor.CooldownUntil) = (false, world.Now);
        push.Save(player, donors.Cooldown(player));
        return Answer.Ack;
    }

    /// <summary>
    /// Refuses powers that are fully funded, being researched, at their highest level or still out
    /// of reach.
    /// </summary>
    AlliancePower InNeed(AllianceRow alliance, string id)
    {
        var power = powers.Find(id) ?? throw Refusal.UnknownId();
        return research.NeedsDonations(alliance, power) ? power : throw Refusal.WrongState();
    }
}
