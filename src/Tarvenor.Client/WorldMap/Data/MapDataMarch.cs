using Tarvenor.Core;

namespace Tarvenor.WorldMap.Data;

/// A march on the world map, between its origin and its target. Times are seconds of the server.
public sealed class MapDataMarch
{
    public long Id { get; set; }
    public WmMarchType Type { get; set; }
    public long StartAt { get; set; }
    /// -1 for a rally that has not set out yet.
    public long ArrivalAt { get; set; }
    public IntVector2 Origin { get; set; }
    public IntVector2 Target { get; set; }
    public Shr.PlayerInfo? PlayerInfo { get; set; }
    public Shr.Army? Army { get; set; }
    public bool IsAllied { get; set; }
    public bool IsIncomingAttack { get; set; }

    public long OwnerId => PlayerInfo?.id ?? 0;
    public string OwnerName => PlayerInfo?.name ?? "";
    public int OwnerPalaceLevel => PlayerInfo?.palaceLevel ?? 0;
    public string AllianceName => PlayerInfo?.alliance?.name ?? "";
    public string AllianceTag => PlayerInfo?.alliance?.tag ?? "";
}
