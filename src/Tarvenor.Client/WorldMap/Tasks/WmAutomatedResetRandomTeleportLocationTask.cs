using Tarvenor.Model.Teleports;

namespace Tarvenor.WorldMap.Tasks;

/// <summary>Forgets the tile of a random teleport once the camera has arrived there.</summary>
public sealed class WmAutomatedResetRandomTeleportLocationTask() : WmAutomatedTaskBase(WmAutomatedTaskType.WmAutomatedResetRandomTeleportLocation)
{
    [Inject] public TeleportModel TeleportModel { get; set; }

    public override void Prepare()
    {
        base.Prepare();
        TeleportModel.ResetNewRandomTeleportLocation();
        Succeed();
    }

    public override void PerformTask() { }
}
