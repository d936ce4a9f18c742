/*
 * Shows a delivery of goods with the sender in the attacker's place and the receiver in the
 * defender's. If the report lacks a person or a position, the base class is asked instead.
 */
namespace Tarvenor.Ui.Data.Reports.Records;

/// <summary>Goods of another player have arrived.</summary>
public sealed class ReportDataTrade : ReportDataT<Shr.TradeReport>
{
    public override IReadOnlyList<Shr.ResourceItem> GetResources() => Data.resources;

    public override Shr.PlayerInfo? GetLeaderInternal(bool attacker) => (attacker ? Data.sender : Data.receiver) ?? base.GetLeaderInternal(attacker);

    public override bool GetParticipantMapPosition(bool attacker, ref int x, ref int y) =>
        GetCoordinates(attacker ? Data.senderCoordinates : Data.receiverCoordinates, ref x, ref y) || base.GetParticipantMapPosition(attacker, ref x, ref y);
}
