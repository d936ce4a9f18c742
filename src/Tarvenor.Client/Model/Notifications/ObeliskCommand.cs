/*
 * Gives the commands derived from it one common payload, the obelisk and its building slot, so
 * that they only decide when to announce what.
 */
using Tarvenor.Ui.Data.Buildings;

namespace Tarvenor.Model.Notifications;

/// <summary>News of the shield lead to the obelisk.</summary>
public abstract class ObeliskCommand : NotificationCommand
{
    [Inject] public IBuildingDataProvider Buildings { get; set; }

    protected override Shr.NotificationPayload CreatePayload() =>
        new() { buildingType = Shr.BuildingType.BuildingType_OBELISK, buildingSlotId = Buildings.GetSlotId(UiBuildingType.Obelisk) };
}
