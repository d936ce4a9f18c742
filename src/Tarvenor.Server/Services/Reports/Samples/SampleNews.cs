/*
 * Fills in the contents of sample reports about alliance buildings and events, and leaves the
 * drafting to `OtherDrafts`. Events are taken from the static data, so that their ids are defined
 * there, while points, ranks and amounts are fixed. Buildings stand near the reader's city, with
 * the other player as the opponent.
 */
using Tarvenor.Server.Services.Bots;
using Tarvenor.Server.StaticData;
using static Tarvenor.Proto.Shared.AllianceBuildingType;
using static Tarvenor.Proto.Shared.ResourceName;

namespace Tarvenor.Server.Services.Reports.Samples;

/// <summary>Creates sample reports about alliance buildings and events.</summary>
sealed class SampleNews(SampleTrips trips, BotRoster bots, StaticDataBook definitions)
{
    /// <summary>
    /// The news only becomes the summary. Demolisher, attacker, troops and building are filled in
    /// for each of them, so one body serves all news. What depends on the building is the type and
    /// its details: a citadel lists a demolished gold mine, and a gold mine has 5200 wasted and
    /// remaining gold instead.
    /// </summary>
    public Resp.Report AllianceBuilding(Shr.ReportSummary news, Shr.PlayerInfo reader, Shr.PlayerInfo other, bool isCitadel)
    {
        var type = isCitadel ? AllianceBuildingType_CITADEL : AllianceBuildingType_GOLD_MINE;
        var place = trips.Near(reader);
        return OtherDrafts.AllianceBuilding(news, new()
        {
            buildingInfo = new() { type = type, level = 2, coordinates = place },
            buildingDemolishedInfo = new()
            {
                demolisher = other,
                demolisherCoordinates = trips.PlaceOf(other),
                citadelInfo = isCitadel ? new() { demolishedBuildingTypes = [AllianceBuildingType_GOLD_MINE] } : null,
                resourceGroundInfo = isCitadel ? null : new() { wastedResourceType = ResourceName_GOLD, wastedResourceAmount = 5200 },
            },
            troops = [new() { troopId = Shr.TroopId.TroopId_TROOP_T1_DAMAGER, amount = 35 }],
            attackerInfo = new() { attacker = other, attackerCoordinates = trips.PlaceOf(other) },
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

    public Resp.Report GameEvent()
    {
        // Needs at least one bracket with a day and an event in the schedule; otherwise this
        // throws.
        var planned = definitions.Data.eventSchedule!.bracketSchedules[0].daySchedule[0].events[0];
        return OtherDrafts.GameEvent(new()
        {
            eventId = planned.eventId,
            startHour = planned.startHour,
            accomplishedMilestoneIndex = 1,
            points = 1500,
            type = planned.type,
            scheduleType = planned.scheduleType,
            dayOfWeek = planned.dayOfWeek,
            rewards = [.. SampleReports.Gifts],
        });
    }

    /// <summary>
    /// The flags steer the choice in `OtherDrafts.ScheduledEvent`. A rank of 12 gives a rank
    /// reward, for the stage if there is one and else for the whole event. Rank 0 gives a tier's
    /// reward, whatever the stage. The static data must contain an event, and for `isStage` also a
    /// stage.
    /// </summary>
    public Resp.Report ScheduledEvent(bool isStage, bool isRank) => OtherDrafts.ScheduledEvent(new()
    {
        eventId = definitions.Data.scheduledEvents[0].eventId,
        stageId = isStage ? definitions.Data.scheduledEventStages[0].stageId : "",
        accomplishedMilestoneIndex = isRank ? 0 : 2,
        points = 4200,
        rank = isRank ? 12 : 0,
        league = 1,
        rewards = [.. SampleReports.Gifts],
    });
}
