using Tarvenor.Ui.Framework.Dialogs;

namespace Tarvenor.Ui.Screens.Forges;

/// <summary>Opens the crafting plan dialog for one plan.</summary>
/// <param name="CraftingPlan">The plan's id.</param>
public sealed record CraftingPlanDialogContext(string CraftingPlan) : IDialogContext;
