using Tarvenor.Server.Core.Storage;

namespace Tarvenor.Server.Services.Accounts;

/// What belongs to the player himself.
[Table("player")]
public sealed class PlayerRow : Row
{
    public string Name { get; set; } = "";
    public int Avatar { get; set; }
    public string Locale { get; set; } = "en_US";
    public long CreatedAt { get; set; }
    /// The last login.
    public long LastActiveAt { get; set; }
    public int VipPoints { get; set; }
    public long VipUntil { get; set; }
    public int VipStreakDay { get; set; }
    public long NextVipDay { get; set; }
    /// As last told to the player.
    public long Power { get; set; }
    public int PalaceLevel { get; set; }
    /// Players who came before there was a tutorial know their way.
    public Shr.PlayerTutorialStatus TutorialStatus { get; set; } = Shr.PlayerTutorialStatus.PlayerTutorialStatus_DISABLED;
}
