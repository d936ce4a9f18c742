namespace Tarvenor.Model.Alliances;

/// <summary>Stores the alliances of a list or of a search.</summary>
public sealed class AlliancesDataListModelUpdateCommand : AllianceModelCommand
{
    [Inject] public List<Shr.AllianceInfo> Alliances { get; set; }
    [Inject] public bool IsSearchResult { get; set; }
    [Inject] public int Offset { get; set; }

    protected override void Save() => Model.UpdateList(Alliances, IsSearchResult, Offset);
}
