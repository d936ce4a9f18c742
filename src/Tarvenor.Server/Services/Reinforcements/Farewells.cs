using Tarvenor.Server.Core.Pushing;
using Tarvenor.Server.Services.Alliances;
using Tarvenor.Server.Services.Battles;
using Tarvenor.Server.Services.Marches;

namespace Tarvenor.Server.Services.Reinforcements;

/// <summary>Sends reinforcements home when their owner or host leaves the alliance.</summary>
sealed class Farewells(MarchBook marches, MarchProgress progress, AllianceBook alliances, NoFightLetters letters) : IAlliancePart
{
    public void Leave(long person, AllianceRow alliance, PushQueue push)
    {
        foreach (var march in Reinforcements(march => march.Owner == person || march.TargetPlayer == person))
        {
            if (march.Owner != person) letters.AddNoHost(march, push);
            progress.Recall(march, push);
        }
    }

    /// <summary>The members have a letter about the end of their alliance, and need no other.</summary>
    public void Close(AllianceRow alliance, PushQueue push)
    {
        foreach (var march in Reinforcements(march => alliances.Of(march.Owner)?.Id == alliance.Id)) progress.Recall(march, push);
    }

    MarchRow[] Reinforcements(Func<MarchRow, bool> areMeant) => [.. marches.All.Where(march =>
        march.Errand == Shr.MarchType.MarchType_REINFORCEMENT && march.Stage != MarchStage.Returning && areMeant(march))];
}
