/*
 * Cleans the wished name, puts it through a series of checks and stores it if none of them throws.
 * The first failed check decides the code of the refusal.
 */
using Tarvenor.Rules;
using Tarvenor.Server.Core.Services;
using Tarvenor.Server.Core.Worlds;
using Tarvenor.Server.Services.Bots;
using Tarvenor.Server.StaticData;

namespace Tarvenor.Server.Services.Accounts;

/// <summary>Validates and changes the names of players.</summary>
sealed class PlayerNames(World world, PlayerBook players, BotRoster bots, StaticDataBook definitions)
{
    const int GROUP = 8;

    /// <summary>Refuses with the codes that the dialog explains to the player.</summary>
    public void Change(long player, string wish)
    {
        // The length limits, the comparisons and the stored name all use the cleaned text, not the
        // raw wish.
        string name = ForeignText.Clean(wish);
        if (name.Length < definitions.Data.nicknameMinLength) throw new Refusal(GROUP, RefusalCode.NAME_TOO_SHORT);
        if (name.Length > definitions.Data.nicknameMaxLength) throw new Refusal(GROUP, RefusalCode.NAME_REFUSED);
        if (!name.All(ForeignText.CanBeInName)) throw new Refusal(GROUP, RefusalCode.NAME_HAS_FORBIDDEN_LETTER);
        // Case matters here but not in the next check, which skips the player's own row: "Anna"
        // may become "ANNA".
        if (name == players.Get(player).Name) throw new Refusal(GROUP, RefusalCode.NAME_UNCHANGED);
        if (world.Table<PlayerRow>().All.Any(p => p.Owner != player && p.Name.Equals(name, StringComparison.OrdinalIgnoreCase)))
            throw new Refusal(GROUP, RefusalCode.NAME_TAKEN);
        if (bots.IsNameTaken(name)) throw new Refusal(GROUP, RefusalCode.NAME_TAKEN);
        players.Edit(player).Name = name;
    }
}
