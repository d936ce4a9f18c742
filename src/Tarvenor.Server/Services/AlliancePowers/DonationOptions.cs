/*
 * Computes the prices at which a player can donate for the next level of a power. Of builds the
 * current offer, rotating through the level's costs by the player's number of donations, and Find
 * checks a price that a client sends back. Both use Option, so they arrive at the same prices. The
 * power must have a next level.
 */
using Tarvenor.Rules;
using Tarvenor.Server.Core.Worlds;
using Tarvenor.Server.Services.Alliances;
using Tarvenor.Server.StaticData;
using static Tarvenor.Proto.Shared.ResourceName;

namespace Tarvenor.Server.Services.AlliancePowers;

/// <summary>The options for a player's donation. They are derived from the player's previous donations, so they are not stored.</summary>
sealed class DonationOptions(World world, AlliancePowerBook powers, DonorBook donors, StaticDataBook definitions)
{
    const long VALID_SECONDS = DAY;

    /// <summary>The last option costs ankhs.</summary>
    static readonly float[] s_factors = [1, 1.5f, 3];

    public Resp.AllianceDivinePowerDonationOptions Of(long player, AllianceRow alliance, AlliancePower power)
    {
        int level = powers.Get(alliance.Id, power.Id).Level;
        var costs = power.LevelAfter(level)!.donationCosts;
        // Each donation moves the offer on by one cost. With three options, three costs and four
        // previous donations, the options use the costs at index 1, 2 and 0.
        int count = definitions.Data.allianceDivinePowerDonationOptionsCount, first = donors.Get(player).Donations;
        return new()
        {
            divinePowerId = power.Id,
            divinePowerGroup = power.Group,
            divinePowerLevel = level + 1,
            validUntil = world.Now + VALID_SECONDS,
            availableOptions = [.. Enumerable.Range(0, count)
                .Select(index => Option(index, costs[(first + index) % costs.Count], isInAnkhs: index == count - 1))],
        };
    }

    /// <summary>Returns the option that the player has seen, or null. An option stays valid after donations, also to other powers, because clients
    /// keep it.</summary>
    public Resp.AllianceDivinePowerDonationOption? Find(AllianceRow alliance, AlliancePower power, int index, Shr.Cost seen)
    {
        int count = definitions.Data.allianceDivinePowerDonationOptionsCount;
        if (index < 0 || index >= count) return null;
        // Tries each cost of the level and not just the one in the current rotation, so an older
        // offer still matches. Resource and amount have to equal the computed price.
        return power.LevelAfter(powers.Get(alliance.Id, power.Id).Level)!.donationCosts
            .Select(cost => Option(index, cost, isInAnkhs: index == count - 1))
            .FirstOrDefault(option => option.donationCosts is [var price] && (price.resourceName, price.amount) == (seen.resourceName, seen.amount));
    }

    Resp.AllianceDivinePowerDonationOption Option(int index, Shr.Cost cost, bool isInAnkhs)
    {
        // Options beyond the end of the list use its last factor. A cost of 1000 becomes 1500 for
        // index 1; for the ankh option the multiplied amount is then converted into ankhs.
        float factor = s_factors[Math.Min(index, s_factors.Length - 1)];
        long amount = (long)(cost.amount * factor);
        var price = isInAnkhs
            ? Price.In(ResourceName_ANKHS, AnkhPrice.OfMissing(amount, definitions.PacksOf(cost.resourceName)))
            : Price.In(cost.resourceName, amount);
        return new() { optionIndex = index, rewardFactor = factor, donationCosts = [price] };
    }
}
