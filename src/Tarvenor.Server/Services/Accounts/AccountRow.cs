using Tarvenor.Server.Core.Storage;

namespace Tarvenor.Server.Services.Accounts;

/// <summary>The access to one player, identified by the device on which it was created.</summary>
[Table("account")]
public sealed class AccountRow : Row
{
    public long Player { get; set; }
    public string Device { get; set; } = "";
    /// <summary>The login name, which is never displayed.</summary>
    public string UserName { get; set; } = "";
    /// <summary>SHA-256 hashes of the last tokens, newest first.</summary>
    public List<string> Tokens { get; set; } = [];
    /// <summary>The world's number of restores at the account's last login.</summary>
    public int RestoresSeen { get; set; }
    /// <summary>The parts of the game (`IPlayerPart`) that have already created the player's initial state.</summary>
    public List<string> Begun { get; set; } = [];
}
