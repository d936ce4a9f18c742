using Tarvenor.Server.Core.Storage;

namespace Tarvenor.Server.Services.Accounts;

/// <summary>The player's personal data.</summary>
[Table("player")]
public sealed class PlayerRow : Row
{
    public string Name { get; set; } = "";
    public int Avatar { get; set; }
    public string Locale { get; set; } = "en_US";
    public long CreatedAt { get; set; }
    /// <summary>The time of the last login.</summary>
    public long LastActiveAt { get; set; }
    public int VipPoints { get; set; }
    public long VipUntil { get; set; }
    public int VipStreakDay { get; set; }
    public long NextVipDay { get; set; }
    /// <summary>The power that was last sent to the player.</summary>
    public long Power { get; set; }
    public int PalaceLevel { get; set; }
    /// <summary>Disabled by default, for players who joined before there was a tutorial.</summary>
    public Shr.PlayerTutorialStatus TutorialStatus { get; set; } = Shr.PlayerTutorialStatus.PlayerTutorialStatus_DISABLED;
}
