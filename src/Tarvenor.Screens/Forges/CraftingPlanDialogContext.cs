using Tarvenor.Ui.Framework.Dialogs;

namespace Tarvenor.Ui.Screens.Forges;

/// Opens the crafting plan dialog for one plan.
/// <param name="CraftingPlan">The plan's id.</param>
public sealed record CraftingPlanDialogContext(string CraftingPlan) : IDialogContext;
