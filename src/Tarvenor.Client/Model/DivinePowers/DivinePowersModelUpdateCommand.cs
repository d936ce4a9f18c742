namespace Tarvenor.Model.DivinePowers;

/// <summary>Stores or removes one of the player's powers.</summary>
public sealed class DivinePowersModelUpdateCommand : DivinePowersModelCommand
{
    [Inject] public Resp.ActiveDivinePower DivinePower { get; set; }

    protected override void Save() => Model.Update(DivinePower);
    protected override void Delete() => Model.Remove(DivinePower);
}
