using Tarvenor.Model.Gear;
using Tarvenor.Ui.Widgets.Lists;

namespace Tarvenor.Ui.Screens.Forges;

/// What a row shows.
public sealed partial class CraftingBookGearEntry
{
    public sealed class EntryData(GuardianGearDefinitionData plan, bool isLocked, GuardianGearCraftingProgressData? task) : UiListEntryData
    {
        const long NONE = -1;

        public string Id => Plan.Id;
        public GuardianGearDefinitionData Plan { get; } = plan;
        public bool IsLocked { get; } = isLocked;
        public bool IsInProgress { get; } = task?.GearId == plan.Id;
        /// On the server's clock; −1 without a task.
        public long StartTime { get; } = task?.CraftingStartedAtTimestamp ?? NONE;
        public long EndTime { get; } = task?.CraftingFinishedAtTimestamp ?? NONE;
    }
}
