using Tarvenor.Rules.Tables;
using Tarvenor.Server.Services.Battles;
using Tarvenor.Server.Services.Bots;
using Tarvenor.Server.Services.Guardians;
using Tarvenor.Server.Services.Maps;
using Tarvenor.Server.Services.Spies;
using Tarvenor.Server.StaticData;
using static Tarvenor.Proto.Shared.ReportSummary;
using static Tarvenor.Proto.Shared.ResourceName;

namespace Tarvenor.Server.Services.Reports.Samples;

/// Invents a report for every outcome, so that all of them can be looked at without having lived through them.
sealed class SampleReports(
    SampleBattles battles, SampleArmies armies, GuardianDrafts captives, SpyFindings findings, Garrisons garrisons, GuardianMessages people, BotRoster bots,
    MapBook map, StaticDataBook definitions)
{
    static readonly Resp.Reward[] s_gifts = [Gift.Of(ResourceName_GOLD, 1200).ToReward(), Gift.Of("ITEM_SPEEDUP_300", 2).ToReward()];

    /// All outcomes, and two battles in dungeons.
    public IEnumerable<Resp.Report> All(long reader) =>
    [
        .. Enum.GetValues<Shr.ReportSummary>().Where(summary => summary != ReportSummary_INVALID).Select(summary => Of(reader, summary)),
        battles.Dungeon(people.Info(reader), isVictory: true),
        battles.Dungeon(people.Info(reader), isVictory: false),
    ];

    public Resp.Report Of(long reader, Shr.ReportSummary summary)
    {
        var other = bots.All[(int)summary];
        var report = Compose(summary, people.Info(reader), bots.Info(other), summary.ToString()["ReportSummary_".Length..]);
        report.header!.summary = summary;
        return report;
    }

    Resp.Report Compose(Shr.ReportSummary summary, Shr.PlayerInfo reader, Shr.PlayerInfo other, string name)
    {
        bool Starts(string text) => name.StartsWith(text, StringComparison.Ordinal);
        if (Starts("SUCCESS") || Starts("FAILURE")) return battles.Battle(summary, reader, other);
        if (Starts("OWN_GUARDIAN")) return captives.Of(summary, SampleArmies.Guardian(reader.id, captor: other.id));
        if (Starts("GUARDIAN")) return captives.Of(summary, SampleArmies.Guardian(other.id, captor: reader.id));
        if (Starts("MONSTER_LEVEL")) return HuntDrafts.FirstKill(level: 4, PlaceOf(reader), s_gifts);
        if (Starts("MONSTER")) return Hunt(reader, isDead: Has("KILLED") || Has("DEAD"), isHurt: Has("DAMAGE"), hasLoot: Has("REWARD"));
        if (Starts("SPY")) return Spies(reader, other, hasFailed: Has("FAILED"), isSeen: Has("DETECTED"));
        if (Starts("ENEMY_SPY"))
            return SpyDrafts.ForVictim(hasLearned: Has("DETECTED"), other, reader, PlaceOf(other), PlaceOf(reader), Shr.TargetType.TargetType_CITY, target: 0);
        if (Has("FARMING_ENDED")) return Gathering(summary, reader, Starts("ALLIANCE"));
        if (Starts("ALLIANCE")) return AllianceBuilding(summary, reader, other, isCitadel: !Has("RESOURCE_GROUND"));
        if (Starts("RALLY")) return OtherDrafts.RallyCancelled(summary, PlaceOf(other), new() { initiator = reader });
        if (Starts("GAME_EVENT")) return OtherDrafts.GameEvent(GameEvent());
        if (Starts("SCHEDULED")) return OtherDrafts.ScheduledEvent(ScheduledEvent(isStage: Has("STAGE"), isRank: Has("RANK")));
        if (Starts("TRADE")) return OtherDrafts.Trade(Trade(reader, other));
        return OtherDrafts.Reward(summary, PlaceOf(reader), s_gifts);

        bool Has(string text) => name.Contains(text, StringComparison.Ordinal);
    }

    Resp.Report Hunt(Shr.PlayerInfo reader, bool isDead, bool isHurt, bool hasLoot)
    {
        var beast = new Resp.MapMonster
        {
            id = 1,
            monsterIdentifier = "MONSTER_ASSASSIN_CROCODILE",
            level = 4,
            healthPercentage = isDead ? 0 : isHurt ? 55 : 100,
            coordinates = Near(reader),
        };
        if (isDead && !isHurt) return HuntDrafts.TooLate(beast, PlaceOf(reader), armies.Hunters(reader.id));
        Resp.Reward[] loot = [Gift.Of(ResourceName_MONSTERMATERIAL_MONSTER_ASSASSIN_CROCODILE, 3).ToReward(), .. s_gifts];
        return HuntDrafts.Hunt(beast, PlaceOf(reader), armies.Hunters(reader.id), isHurt ? 45 : 0, hasLoot ? loot : [], shrineLevel: isDead && hasLoot ? 2 : 0);
    }

    Resp.Report Spies(Shr.PlayerInfo reader, Shr.PlayerInfo victim, bool hasFailed, bool isSeen)
    {
        var report = new Shr.SpyReport
        {
            wasSuccessful = !hasFailed,
            wasDetected = hasFailed || isSeen,
            defendingPlayer = victim,
            attackerCoordinates = PlaceOf(reader),
            defenderCoordinates = PlaceOf(victim),
        };
        var garrison = garrisons.BookOf(victim.id);
        if (!hasFailed)
            findings.Fill(report, garrison.Of(victim.id), garrison.Plunder(victim.id), victim, accuracy: isSeen ? 0.4 : 1, new Random(victim.id));
        return SpyDrafts.ForSender(report);
    }

    Resp.Report Gathering(Shr.ReportSummary ending, Shr.PlayerInfo reader, bool isInAllianceBuilding)
    {
        var ground = new Resp.MapFarmingGround { resource = ResourceName_FOOD, level = 3, currentAmount = 640, coordinates = Near(reader) };
        var report = GatheringDrafts.Ended(ending, ground, gathered: 1860, [armies.Leader(reader.id)]);
        if (isInAllianceBuilding)
            (report.header!.summaryData!.placeableType, report.header.summaryData.allianceBuildingType) =
                (Shr.PlaceableType.PlaceableType_ALLIANCE_BUILDING, Shr.AllianceBuildingType.AllianceBuildingType_FOOD_MILL);
        return report;
    }

    Resp.Report AllianceBuilding(Shr.ReportSummary news, Shr.PlayerInfo reader, Shr.PlayerInfo other, bool isCitadel)
    {
        var type = isCitadel ? Shr.AllianceBuildingType.AllianceBuildingType_CITADEL : Shr.AllianceBuildingType.AllianceBuildingType_GOLD_MINE;
        var place = Near(reader);
        return OtherDrafts.AllianceBuilding(news, new()
        {
            buildingInfo = new() { type = type, level = 2, coordinates = place },
            buildingDemolishedInfo = new()
            {
                demolisher = other,
                demolisherCoordinates = PlaceOf(other),
                citadelInfo = isCitadel ? new() { demolishedBuildingTypes = [Shr.AllianceBuildingType.AllianceBuildingType_GOLD_MINE] } : null,
                resourceGroundInfo = isCitadel ? null : new() { wastedResourceType = ResourceName_GOLD, wastedResourceAmount = 5200 },
            },
            troops = [new() { troopId = Shr.TroopId.TroopId_TROOP_T1_DAMAGER, amount = 35 }],
            attackerInfo = new() { attacker = other, attackerCoordinates = PlaceOf(other) },
            allianceBuildingInfo = new()
            {
                buildingId = 1,
                type = type,
                level = 2,
                coordinates = [place],
                state = Shr.AllianceBuildingState.AllianceBuildingState_ACTIVE,
                alliance = bots.Alliance(1),
                resourceInfo = isCitadel ? null : new() { amountRemaining = 5200 },
            },
        });
    }

    Shr.GameEventReport GameEvent()
    {
        var planned = definitions.Data.eventSchedule!.bracketSchedules[0].daySchedule[0].events[0];
        return new()
        {
            eventId = planned.eventId,
            startHour = planned.startHour,
            accomplishedMilestoneIndex = 1,
            points = 1500,
            type = planned.type,
            scheduleType = planned.scheduleType,
            dayOfWeek = planned.dayOfWeek,
            rewards = [.. s_gifts],
        };
    }

    Shr.ScheduledEventReport ScheduledEvent(bool isStage, bool isRank) => new()
    {
        eventId = definitions.Data.scheduledEvents[0].eventId,
        stageId = isStage ? definitions.Data.scheduledEventStages[0].stageId : "",
        accomplishedMilestoneIndex = isRank ? 0 : 2,
        points = 4200,
        rank = isRank ? 12 : 0,
        league = 1,
        rewards = [.. s_gifts],
    };

    Shr.TradeReport Trade(Shr.PlayerInfo reader, Shr.PlayerInfo other) => new()
    {
        resources = [ReportDraft.Item(ResourceName_BRICK, 2500)],
        sender = other,
        receiver = reader,
        senderCoordinates = PlaceOf(other),
        receiverCoordinates = PlaceOf(reader),
    };

    Shr.Coordinates PlaceOf(Shr.PlayerInfo owner) => map.CityOf(owner.id)!.Value.Tile.ToMessage();
    Shr.Coordinates Near(Shr.PlayerInfo owner) => new() { x = PlaceOf(owner).x + 3, y = PlaceOf(owner).y + 2 };
}
