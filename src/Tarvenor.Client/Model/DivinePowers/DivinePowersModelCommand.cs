namespace Tarvenor.Model.DivinePowers;

/// Base of the commands that store what the server sends about divine powers.
public abstract class DivinePowersModelCommand : ServerChangeCommand
{
    [Inject] public DivinePowersModel Model { get; set; }
}
