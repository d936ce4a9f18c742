namespace Tarvenor.Model.Alliances;

/// <summary>Stores or removes the details of an alliance.</summary>
public sealed class AlliancesDataModelDetailUpdateCommand : AllianceModelCommand
{
    [Inject] public Resp.AllianceDetail AllianceDetail { get; set; }

    protected override void Save() => Model.UpdateDetail(AllianceDetail);
    protected override void Delete() => Model.RemoveDetail(AllianceDetail);
}
