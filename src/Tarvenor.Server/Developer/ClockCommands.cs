using Tarvenor.Server.Core.Pushing;
using Tarvenor.Server.Core.Services;
using Tarvenor.Server.Core.Worlds;
using Tarvenor.Server.Services.Items;
using Tarvenor.Server.Services.Marches;

namespace Tarvenor.Server.Developer;

/// Developer commands that save waiting.
[DeveloperCommands]
sealed class ClockCommands(World world, IReadOnlyList<IHurriedWork> works, MarchBook marches, MarchCourse course)
{
    const long LONGEST_SKIP = 365 * DAY;

    /// Moves the time of the whole world. Clients notice it by the date of their next answer and reload their state.
    [Method("clock/advance")]
    Answer Advance(Req.GenericMessage request)
    {
        world.Clock.Skip(request.Number("seconds", most: LONGEST_SKIP));
        world.Table<MetaRow>().Edit(world.Meta);        // the commit stores the new time, from which the next start goes on
        return Answer.Ack;
    }

    /// Finishes all of the player's work that items could shorten. Marches reach the end of their present way.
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
