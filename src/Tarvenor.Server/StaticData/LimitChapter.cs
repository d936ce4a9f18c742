/*
 * Sets standalone limits, costs and durations in the startup data. Write delegates to one method
 * each for marches, the city and texts, and sets the rest itself. Each value is assigned once and
 * none is read back, so the order of the calls is free. Only the map speed factor and the free
 * speed-up depend on the pace of the world.
 */
using Tarvenor.Rules.Battles;
using static Tarvenor.Proto.Shared.ResourceName;

namespace Tarvenor.Server.StaticData;

/// <summary>Single values, such as the length of names, the speed of marches or the cost of a shield.</summary>
static class LimitChapter
{
    public static void Write(Resp.StaticStartupData data, Pace pace)
    {
        Marches(data, pace);
        City(data, pace);
        Texts(data);
        data.maximumMapBookmarkCount = 50;
        data.allianceTeleportMaximumDistance = 20;
        data.minPalaceLevelForFreeAllianceCreation = 6;
        data.allianceCreationPremiumCost = 200;
        data.ratingRequiredStarsForRedirection = 4;
        data.missionAvailableHintMaxPalaceLevel = 8;
    }

    static void Marches(Resp.StaticStartupData data, Pace pace)
    {
        data.marchArmySize = 100;
        data.maximumMarchCount = 2;
        data.maximumTravelDistance = 250;
        // The pace enters the march values here alone. With a pace of 10 the factor is 0.5, while
        // the spy and trade speeds below are the same in every world.
        data.marchSpeedToMapSpeedFactor = 0.05 * pace.Times;
        data.spyMarchSpeed = 30;
        data.tradeMarchSpeed = 20;
        data.marchPresetCount = 2;
        data.marchPresetNameMaxLength = 12;
        data.maximumRallyParticipants = 5;
        data.tradeBaseFee = 0.3f;
        data.spyBaseCost = Cost(ResourceName_GOLD, 100);
        data.spyDifferenceCost = Cost(ResourceName_GOLD, 20);
        data.spyMinCost = Cost(ResourceName_GOLD, 50);
        data.allianceBuildingSpyCostFactor = 1;
    }

    static void City(Resp.StaticStartupData data, Pace pace)
    {
        data.buildingDeconstructionTimeDivisor = 2;
        // Shrinks along with the timed tasks: 300 becomes 30 at a pace of 10, and Pace.Seconds
        // never lets it fall below 1. The shield and burning durations below are not scaled.
        data.freeSpeedUp = pace.Seconds(300);
        data.shieldDuration = 28_800;
        data.shieldCost = Cost(ResourceName_ENERGY, 100);
        data.randomTeleportCost = Cost(ResourceName_ENERGY, 50);
        data.cityBurnedDuration = HOUR;
        data.ankhsConfirmationThreshold = 100;
        // Taken from the battle rules instead of being repeated as a number, so a change there
        // also reaches the startup data.
        data.necromancyPercentage = Battle.NECROMANCY;
        data.worshipLootFactor = 0.1f;
        data.minPalaceLevelForGuardianSacrifice = 5;
    }

    static void Texts(Resp.StaticStartupData data)
    {
        (data.nicknameMinLength, data.nicknameMaxLength) = (3, 16);
        (data.minimumAllianceNameLength, data.maximumAllianceNameLength) = (3, 20);
        (data.minimumAllianceTagLength, data.maximumAllianceTagLength) = (2, 4);
        data.maximumAllianceDescriptionLength = 500;
        data.maximumAllianceInternalDescriptionLength = 500;
        data.maximumAllianceKickMessageLength = 100;
        data.maximumSubjectLength = 50;
        data.maximumMailBodyLength = 2000;
    }

    static Shr.Cost Cost(Shr.ResourceName resource, int amount) => new() { resourceName = resource, amount = amount };
}
