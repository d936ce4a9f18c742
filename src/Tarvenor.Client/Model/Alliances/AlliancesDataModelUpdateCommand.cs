namespace Tarvenor.Model.Alliances;

/// <summary>Stores or removes the short record of an alliance.</summary>
public sealed class AlliancesDataModelUpdateCommand : AllianceModelCommand
{
    [Inject] public Shr.AllianceInfo AllianceInfo { get; set; }

    protected override void Save() => Model.Update(AllianceInfo);
    protected override void Delete() => Model.Remove(AllianceInfo);
}
