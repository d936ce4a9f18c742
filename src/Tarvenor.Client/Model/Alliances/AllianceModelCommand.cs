namespace Tarvenor.Model.Alliances;

/// <summary>Base class for commands that bring an answer or push into the alliance model.</summary>
public abstract class AllianceModelCommand : ServerChangeCommand
{
    [Inject] public AlliancesDataModel Model { get; set; }
}
