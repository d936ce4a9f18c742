using Tarvenor.Model.Gear;
using Tarvenor.Ui.Framework.Views;

namespace Tarvenor.Ui.Screens.Forges;

/// <summary>The orders to cancel and to claim the running task, shared by both forge screens.</summary>
static class CraftingTask
{
    public static bool Claim(GearOrders orders) => orders.Claim(Current.UniqueId);

    /// <summary>Asks for confirmation. The answer applies to the task that was running when the question was opened.</summary>
    public static bool AskToCancel(GearOrders orders)
    {
        long task = Current.UniqueId;
        UiView.MessageBox?.ShowDialog("base.crafting.confirm_cancel_crafting_headline", "base.crafting.confirm_cancel_crafting_content",
            _ => Current.UniqueId == task && orders.CancelCrafting(task), null, negative: true);
        return true;
    }

    static GuardianGearCraftingProgressData Current => UiView.Data.GuardianGearDataProvider.GetInProgressCraftingTask();
}
