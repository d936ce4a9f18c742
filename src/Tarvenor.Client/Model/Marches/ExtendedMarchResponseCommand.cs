using Tarvenor.Frame.ServerTime;

namespace Tarvenor.Model.Marches;

/// <summary>Stores or removes the march that the server has sent. A new one also clears out marches of its owner that arrived long ago.</summary>
public sealed class ExtendedMarchResponseCommand : ServerChangeCommand
{
    /// <summary>Seconds after the arrival in which the server still tells what became of a march.</summary>
    const int ARRIVAL_GRACE = 10;

    [Inject] public ExtendedMarchModel Model { get; set; }
    [Inject] public ServerTimeModel ServerTimeModel { get; set; }
    [Inject] public Resp.ExtendedMarch ExtendedMarch { get; set; }

    protected override void Save()
    {
        if (ExtendedMarch.march is not { } march)
        {
            EngineLog.Report(new InvalidDataException("A march has no route"), this);
            return;
        }
        RemoveArrived(march.player?.id ?? 0);
        Model.Update(ExtendedMarch);
    }

    protected override void Delete() => Model.End(ExtendedMarch.march?.id ?? 0);

    void RemoveArrived(long playerId)
    {
        if (Model.GetByPlayer(playerId) is not { } marches) return;
        for (int i = marches.Count - 1; i >= 0; i--)
        {
            var march = marches[i].march!;
            if (march.arrivalAt != -1 && march.arrivalAt + ARRIVAL_GRACE < ServerTimeModel.CurrentTime) Model.Remove(march.id);
        }
    }
}
