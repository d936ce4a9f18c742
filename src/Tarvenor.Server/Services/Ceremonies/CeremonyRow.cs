using Tarvenor.Server.Core.Storage;

namespace Tarvenor.Server.Services.Ceremonies;

/// <summary>A ceremony of a player's sanctuary since the last reshuffle: offered, running or finished. The key is its id.</summary>
[Table("ceremony")]
public sealed class CeremonyRow : Row
{
    public long Id { get; set; }
    public string Name { get; set; } = "";
    public Shr.Rarity Rarity { get; set; }
    public int Worship { get; set; }
    public int Seconds { get; set; }
    public Resp.CeremonyStatus Status { get; set; } = Resp.CeremonyStatus.CeremonyStatus_OPEN;
    public long StartedAt { get; set; }
    /// <summary>The end of the running ceremony; otherwise 0.</summary>
    public long DoneAt { get; set; }

    /// <summary>True while the ceremony is running or can be claimed. A sanctuary has at most one of these, and a reshuffle keeps it.</summary>
    internal bool IsUnderWay => Status is Resp.CeremonyStatus.CeremonyStatus_RUNNING or Resp.CeremonyStatus.CeremonyStatus_CLAIMABLE;

    internal Resp.Ceremony ToMessage() => new()
    {
        id = Id,
        name = Name,
        rarity = Rarity,
        amount = Worship,
        celebratingTime = Seconds,
        status = Status,
        worshipProduction = DoneAt == 0 ? null : new() { value = Worship, startedAt = StartedAt, doneAt = DoneAt },
    };
}
