/*
 * Lists the forge's dialogs for the benchmarks; the plan is opened for one fixed piece of gear,
 * passed in its context.
 */
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Screens.Forges;
using static Tarvenor.Benchmarks.Opening;

namespace Tarvenor.Benchmarks.Openings;

/// <summary>The forge's screens.</summary>
sealed class ForgeOpenings : IOpenings
{
    public IEnumerable<Opening> All =>
    [
        new("Dialog.CraftingBook", () => Show(DialogType.CraftingBook)),
        new("Dialog.CraftingPlan", () => Show(DialogType.CraftingPlan, new CraftingPlanDialogContext("GEAR_ARMOR_LEGENDARY_T1"))),
    ];
}
