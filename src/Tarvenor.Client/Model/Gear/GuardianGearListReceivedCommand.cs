namespace Tarvenor.Model.Gear;

/// <summary>Replaces the inventory of gear, or deletes the listed pieces.</summary>
public sealed class GuardianGearListReceivedCommand : ServerChangeCommand
{
    [Inject] public Resp.GuardianGearList List { get; set; }
    [Inject] public GuardianGearDataModel Model { get; set; }

    protected override void Save()
    {
        if (!List.isEmpty) Model.SetUnequippedGearList(List);
    }

    protected override void Delete() => Records.Apply(this, List.gear, Model.DeleteGear);
}
