/*
 * Lists the shop dialogs for the benchmarks; both open by type alone, without context or
 * preparation.
 */
using Tarvenor.Ui.Framework.Dialogs;
using static Tarvenor.Benchmarks.Opening;

namespace Tarvenor.Benchmarks.Openings;

/// <summary>The shop and the bazaar.</summary>
sealed class ShopOpenings : IOpenings
{
    public IEnumerable<Opening> All =>
    [
        new("Dialog.Payment", () => Show(DialogType.Payment)),
        new("Dialog.IngameSales", () => Show(DialogType.IngameSales)),
    ];
}
