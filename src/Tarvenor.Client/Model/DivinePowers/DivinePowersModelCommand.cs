namespace Tarvenor.Model.DivinePowers;

/// <summary>Base of the commands that store what the server sends about divine powers.</summary>
public abstract class DivinePowersModelCommand : ServerChangeCommand
{
    [Inject] public DivinePowersModel Model { get; set; }
}
