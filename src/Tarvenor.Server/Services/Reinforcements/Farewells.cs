using Tarvenor.Server.Core.Pushing;
using Tarvenor.Server.Services.Alliances;
using Tarvenor.Server.Services.Marches;

namespace Tarvenor.Server.Services.Reinforcements;

/// <summary>Sends reinforcements home when their owner or host leaves the alliance.</summary>
sealed class Farewells(MarchBook marches, MarchProgress progress) : IAlliancePart
{
    public void Leave(long person, AllianceRow alliance, PushQueue push)
    {
        var reinforcements = marches.All.Where(march => march.Errand == Shr.MarchType.MarchType_REINFORCEMENT && march.Stage != MarchStage.Returning);
        foreach (var march in reinforcements.Where(march => march.Owner == person || march.TargetPlayer == person).ToArray()) progress.Recall(march, push);
    }
}
