namespace Tarvenor.Model.DivinePowers;

/// Stores or removes one of the player's powers.
public sealed class DivinePowersModelUpdateCommand : DivinePowersModelCommand
{
    [Inject] public Resp.ActiveDivinePower DivinePower { get; set; }

    public override void Execute()
    {
        if (IsRemoval) Model.Remove(DivinePower);
        else Model.Update(DivinePower);
    }
}
