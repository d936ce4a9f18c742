using Tarvenor.Model.Gear;
using Tarvenor.Ui.Widgets.Lists;

namespace Tarvenor.Ui.Screens.Forges;

/// The data that a row shows.
public sealed partial class CraftingBookGearEntry
{
    public sealed class EntryData(GuardianGearDefinitionData plan, bool isLocked, GuardianGearCraftingProgressData? task) : UiListEntryData
    {
        const long NONE = -1;

        public string Id => Plan.Id;
        public GuardianGearDefinitionData Plan { get; } = plan;
        public bool IsLocked { get; } = isLocked;
        public bool IsInProgress { get; } = task?.GearId == plan.Id;
        /// The server time at which the task started; -1 without a task.
        public long StartTime { get; } = task?.CraftingStartedAtTimestamp ?? NONE;
        public long EndTime { get; } = task?.CraftingFinishedAtTimestamp ?? NONE;
    }
}
