/*
 * Sets the name through PlayerNames or the portrait through PlayerBook, depending on the item's
 * effect type, and then pushes the player's new data.
 */
using System.Globalization;
using Tarvenor.Server.Core.Services;
using Tarvenor.Server.Services.Accounts;
using Tarvenor.Server.StaticData;
using static Tarvenor.Proto.Shared.EffectType;

namespace Tarvenor.Server.Services.Items.Effects;

/// <summary>Changes the player's name or portrait.</summary>
sealed class LooksEffect(PlayerBook players, PlayerNames names, StaticDataBook definitions) : IItemEffect
{
    public IReadOnlyList<Shr.EffectType> Types => [EffectType_CHANGE_NICKNAME, EffectType_CHANGE_AVATAR];

    public void Apply(ItemUse use)
    {
        if (use.Item.effectMetadata!.effectType == EffectType_CHANGE_NICKNAME) names.Change(use.Player, use.Target);
        else players.Edit(use.Player).Avatar = Avatar(use.Target);
        use.Push.Save(use.Player, players.Info(use.Player));
    }

    /// <summary>
    /// NumberStyles.None allows digits only, so a sign or a space is refused, as is a number that
    /// no defined avatar has.
    /// </summary>
    int Avatar(string text) =>
        int.TryParse(text, NumberStyles.None, CultureInfo.InvariantCulture, out int id) && definitions.Data.avatars.Any(a => a.id == id)
            ? id
            : throw Refusal.UnknownId();
}
