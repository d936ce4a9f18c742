/*
 * Passes the received piece on to the data model, which may recycle the message, so Gear must not
 * be read afterwards.
 */
namespace Tarvenor.Model.Gear;

/// <summary>Stores or deletes one piece of gear.</summary>
public sealed class GuardianGearChangedMessageReceivedCommand : ServerChangeCommand
{
    [Inject] public Resp.GuardianGear Gear { get; set; }
    [Inject] public GuardianGearDataModel Model { get; set; }

    protected override void Save() => Model.UpdateGear(Gear);
    protected override void Delete() => Model.DeleteGear(Gear);
}
