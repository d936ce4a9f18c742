using Tarvenor.Server.Core.Storage;

namespace Tarvenor.Server.Services.Accounts;

/// The access to one player, identified by the device on which it was created.
[Table("account")]
public sealed class AccountRow : Row
{
    public long Player { get; set; }
    public string Device { get; set; } = "";
    /// The login name, which is never displayed.
    public string UserName { get; set; } = "";
    /// SHA-256 hashes of the last tokens, newest first.
    public List<string> Tokens { get; set; } = [];
    /// The world's number of restores at the account's last login.
    public int RestoresSeen { get; set; }
    /// The parts of the game (`IPlayerPart`) that have already created the player's initial state.
    public List<string> Begun { get; set; } = [];
}
