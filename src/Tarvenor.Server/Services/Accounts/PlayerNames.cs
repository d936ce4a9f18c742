using Tarvenor.Rules;
using Tarvenor.Server.Core.Services;
using Tarvenor.Server.Core.Worlds;
using Tarvenor.Server.Services.Bots;
using Tarvenor.Server.StaticData;

namespace Tarvenor.Server.Services.Accounts;

/// Validates and changes the names of players.
sealed class PlayerNames(World world, PlayerBook players, BotRoster bots, StaticDataBook definitions)
{
    const int GROUP = 8, OTHER = 300, TOO_SHORT = 301, UNCHANGED = 303, TAKEN = 304, FORBIDDEN_LETTER = 306;

    /// Refuses with the codes that the dialog explains to the player.
    public void Change(long player, string wish)
    {
        string name = ForeignText.Clean(wish);
        if (name.Length < definitions.Data.nicknameMinLength) throw new Refusal(GROUP, TOO_SHORT);
        if (name.Length > definitions.Data.nicknameMaxLength) throw new Refusal(GROUP, OTHER);
        if (!wish.All(c => char.IsLetterOrDigit(c) || c is >= '!' and <= '~')) throw new Refusal(GROUP, FORBIDDEN_LETTER);
        if (name == players.Get(player).Name) throw new Refusal(GROUP, UNCHANGED);
        if (world.Table<PlayerRow>().All.Any(p => p.Owner != player && p.Name.Equals(name, StringComparison.OrdinalIgnoreCase)))
            throw new Refusal(GROUP, TAKEN);
        if (bots.IsNameTaken(name)) throw new Refusal(GROUP, TAKEN);
        players.Edit(player).Name = name;
    }
}
