namespace Tarvenor.Model.DivinePowers;

/// Replaces or removes the alliance's powers.
public sealed class DivinePowersDataModelAllianceDivinePowerListUpdateCommand : DivinePowersModelCommand
{
    [Inject] public Resp.ActiveAllianceDivinePowerList DivinePower { get; set; }

    public override void Execute()
    {
        if (IsRemoval) Model.Remove(DivinePower);
        else Model.Update(DivinePower);
    }
}
