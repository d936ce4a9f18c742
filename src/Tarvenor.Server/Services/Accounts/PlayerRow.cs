using Tarvenor.Server.Core.Storage;

namespace Tarvenor.Server.Services.Accounts;

/// The player's personal data.
[Table("player")]
public sealed class PlayerRow : Row
{
    public string Name { get; set; } = "";
    public int Avatar { get; set; }
    public string Locale { get; set; } = "en_US";
    public long CreatedAt { get; set; }
    /// The time of the last login.
    public long LastActiveAt { get; set; }
    public int VipPoints { get; set; }
    public long VipUntil { get; set; }
    public int VipStreakDay { get; set; }
    public long NextVipDay { get; set; }
    /// The power that was last sent to the player.
    public long Power { get; set; }
    public int PalaceLevel { get; set; }
    /// Disabled by default, for players who joined before there was a tutorial.
    public Shr.PlayerTutorialStatus TutorialStatus { get; set; } = Shr.PlayerTutorialStatus.PlayerTutorialStatus_DISABLED;
}
