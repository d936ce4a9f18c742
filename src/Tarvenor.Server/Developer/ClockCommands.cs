using Tarvenor.Server.Core.Pushing;
using Tarvenor.Server.Core.Services;
using Tarvenor.Server.Core.Worlds;
using Tarvenor.Server.Services.Items;
using Tarvenor.Server.Services.Marches;

namespace Tarvenor.Server.Developer;

/// <summary>Developer commands that skip waiting times.</summary>
[DeveloperCommands]
sealed class ClockCommands(World world, IReadOnlyList<IHurriedWork> works, MarchBook marches, MarchCourse course)
{
    const long LONGEST_SKIP = 365 * DAY;

    /// <summary>Moves the time of the whole world forward. Clients detect it from the date of the next response and reload their state.</summary>
    [Method("clock/advance")]
    Answer Advance(Req.GenericMessage request)
    {
        world.Clock.Skip(request.Number("seconds", most: LONGEST_SKIP));
        world.Table<MetaRow>().Edit(world.Meta);        // the commit stores the new time, with which the next start continues
        return Answer.Ack;
    }

    /// <summary>Finishes all of the player's tasks that items could speed up. Marches reach the end of their current way.</summary>
    [Method("clock/finish_all")]
    Answer FinishAll(long player, PushQueue push)
    {
        foreach (var work in works)
            foreach (string target in work.Targets(player).ToArray()) work.Hurry(player, target, work.Rest(player, target), push);
        foreach (var march in marches.Of(player).Where(march => march.Stage is MarchStage.OnTheWay or MarchStage.Returning).ToArray())
            course.Hurry(march, share: 1, push);
        return Answer.Ack;
    }
}
