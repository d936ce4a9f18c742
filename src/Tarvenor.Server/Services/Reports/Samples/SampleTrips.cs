/*
 * Makes samples about journeys that start at a player's city. Hunts and gathering use invented
 * targets at the place that `Near` returns, with fixed amounts, while spies look into the victim's
 * actual garrison. The draft classes then build the reports, and each player involved must have a
 * city, because `PlaceOf` reads its tile.
 */
using Tarvenor.Rules.Tables;
using Tarvenor.Server.Services.Battles;
using Tarvenor.Server.Services.Maps;
using Tarvenor.Server.Services.Spies;
using static Tarvenor.Proto.Shared.ResourceName;

namespace Tarvenor.Server.Services.Reports.Samples;

/// <summary>Creates sample reports about hunts, gathering, spies and trade.</summary>
sealed class SampleTrips(SampleArmies armies, SpyFindings findings, Garrisons garrisons, MapBook map)
{
    public Resp.Report Hunt(Shr.PlayerInfo reader, bool isDead, bool isHurt, bool hasLoot)
    {
        var beast = new Resp.MapMonster
        {
            id = 1,
            monsterIdentifier = "MONSTER_ASSASSIN_CROCODILE",
            level = 4,
            healthPercentage = isDead ? 0 : isHurt ? 55 : 100,
            coordinates = Near(reader),
        };
        // A monster that is dead without damage from the reader was gone before the troops
        // arrived, so this report has no loot, whatever `hasLoot` says.
        if (isDead && !isHurt) return HuntDrafts.TooLate(beast, PlaceOf(reader), armies.Hunters(reader.id));
        Resp.Reward[] loot = [Gift.Of(ResourceName_MONSTERMATERIAL_MONSTER_ASSASSIN_CROCODILE, 3).ToReward(), .. SampleReports.Gifts];
        // The damage of 45 fits the 55 percent of health that a surviving monster has left. A
        // shrine needs both the kill and the loot.
        return HuntDrafts.Hunt(beast, PlaceOf(reader), armies.Hunters(reader.id), isHurt ? 45 : 0, hasLoot ? loot : [], shrineLevel: isDead && hasLoot ? 2 : 0);
    }

    public Resp.Report Gathering(Shr.ReportSummary ending, Shr.PlayerInfo reader, bool isInAllianceBuilding)
    {
        var ground = new Resp.MapFarmingGround { resource = ResourceName_FOOD, level = 3, currentAmount = 640, coordinates = Near(reader) };
        var report = GatheringDrafts.Ended(ending, ground, gathered: 1860, [armies.Leader(reader.id)]);
        // The header alone names the building, and the body keeps the farming ground. The ground's
        // resource is food, hence the food mill.
        if (isInAllianceBuilding)
            (report.header!.summaryData!.placeableType, report.header.summaryData.allianceBuildingType) =
                (Shr.PlaceableType.PlaceableType_ALLIANCE_BUILDING, Shr.AllianceBuildingType.AllianceBuildingType_FOOD_MILL);
        return report;
    }

    public Resp.Report Spies(Shr.PlayerInfo reader, Shr.PlayerInfo victim, bool hasFailed, bool isSeen)
    {
        var report = new Shr.SpyReport
        {
            wasSuccessful = !hasFailed,
            wasDetected = hasFailed || isSeen,
            defendingPlayer = victim,
            attackerCoordinates = PlaceOf(reader),
            defenderCoordinates = PlaceOf(victim),
        };
        // A failed mission skips the findings and counts as detected, but `SpyDrafts.ForSender`
        // tests for failure first. Detected spies that succeed report with accuracy 0.4 instead of
        // 1. Seeding with the victim's id repeats the same random numbers for the same victim.
        var garrison = garrisons.BookOf(victim.id);
        if (!hasFailed)
            findings.Fill(report, garrison.Of(victim.id), garrison.Plunder(victim.id), victim, accuracy: isSeen ? 0.4 : 1, new Random(victim.id));
        return SpyDrafts.ForSender(report);
    }

    /// <summary>
    /// The reader is the receiver, because `OtherDrafts.Trade` writes the report for that side.
    /// </summary>
    public Resp.Report Trade(Shr.PlayerInfo reader, Shr.PlayerInfo other) => OtherDrafts.Trade(new()
    {
        resources = [ReportDraft.Item(ResourceName_BRICK, 2500)],
        sender = other,
        receiver = reader,
        senderCoordinates = PlaceOf(other),
        receiverCoordinates = PlaceOf(reader),
    });

    public Shr.Coordinates PlaceOf(Shr.PlayerInfo owner) => map.CityOf(owner.id)!.Value.Tile.ToMessage();
    /// <summary>
    /// A city at (10, 20) gives (13, 22).
    /// </summary>
    public Shr.Coordinates Near(Shr.PlayerInfo owner) => new() { x = PlaceOf(owner).x + 3, y = PlaceOf(owner).y + 2 };
}
