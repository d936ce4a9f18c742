using Tarvenor.Server.Core.Storage;

namespace Tarvenor.Server.Services.Accounts;

/// A person's access to one player, known by the device on which it was made.
[Table("account")]
public sealed class AccountRow : Row
{
    public long Player { get; set; }
    public string Device { get; set; } = "";
    /// With which one logs in; never shown.
    public string UserName { get; set; } = "";
    /// SHA-256 of the last tokens, newest first.
    public List<string> Tokens { get; set; } = [];
    /// The world's number of restores at the account's last login.
    public int RestoresSeen { get; set; }
    /// The parts of the game that have given him what everybody begins with.
    public List<string> Begun { get; set; } = [];
}
