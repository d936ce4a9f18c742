/*
 * Builds the common payload of building, slot and ally, while the derived commands choose the kind
 * of news.
 */
namespace Tarvenor.Model.Notifications;

/// <summary>Reports help among allies for work on a building.</summary>
public abstract class HelpRequestCommand : NotificationCommand
{
    [Inject] public Shr.BuildingType Building { get; set; }
    [Inject] public long SlotId { get; set; }
    [Inject] public Shr.PlayerInfo Player { get; set; }
    /// <summary>
    /// Stays out of the payload. HelpRequestReceivedCommand reads it: 0 gives
    /// AllHelpRequestsReceived, 2 gives HelpRequestReceived.
    /// </summary>
    [Inject] public int RemainingAssists { get; set; }

    protected override Shr.NotificationPayload CreatePayload() =>
        new() { buildingType = Building, buildingSlotId = (int)SlotId, playerInfo = PayloadParts.Copy(Player) };
}
