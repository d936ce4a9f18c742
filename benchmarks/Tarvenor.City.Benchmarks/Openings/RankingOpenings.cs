/*
 * Lists the leaderboards and the player's profile for the benchmarks; both open by dialog type
 * alone, without context or preparation.
 */
using Tarvenor.Ui.Framework.Dialogs;
using static Tarvenor.Benchmarks.Opening;

namespace Tarvenor.Benchmarks.Openings;

/// <summary>The leaderboards, and the player's own profile.</summary>
sealed class RankingOpenings : IOpenings
{
    public IEnumerable<Opening> All =>
    [
        new("Dialog.Leaderboards", () => Show(DialogType.Leaderboards)),
        new("Dialog.PlayerProfile", () => Show(DialogType.PlayerProfile)),
    ];
}
