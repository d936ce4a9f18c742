namespace Tarvenor.Model.Alliances;

/// Base class for commands that bring an answer or push into the alliance model.
public abstract class AllianceModelCommand : ServerChangeCommand
{
    [Inject] public AlliancesDataModel Model { get; set; }
}
