using Tarvenor.Server.Core.Pushing;
using Tarvenor.Server.Core.Services;
using Tarvenor.Server.Core.Worlds;
using Tarvenor.Server.Developer;
using Tarvenor.Server.StaticData;

namespace Tarvenor.Server.Services.Events;

/// <summary>Developer commands for scheduled events.</summary>
[DeveloperCommands]
sealed class EventCommands(World world, EventCalendar calendar, StaticDataBook definitions)
{
    /// <summary>Replaces the current event. Its first stage is half over, so that the bots have points.</summary>
    [Method("events/start")]
    Answer Start(Req.GenericMessage request, PushQueue push)
    {
        string id = request.Text("eventId");
        if (!definitions.Data.scheduledEvents.Exists(data => data.eventId == id)) throw Refusal.UnknownId();
        long stage = request.Number("stageSeconds", least: 10, most: WEEK);
        calendar.Restart(id, world.Now - stage / 2, stage, push);
        return Answer.Ack;
    }
}
