namespace Tarvenor.Model.Troops;

/// <summary>Stores the record of a kind of troop.</summary>
public sealed class TroopDataModelUpdateCommand : ServerChangeCommand
{
    [Inject] public Resp.Troop Troop { get; set; }
    [Inject] public TroopDataModel TroopDataModel { get; set; }

    protected override void Save() => TroopDataModel.Update(Troop);
    protected override void Delete() => TroopDataModel.Remove(Troop);
}
