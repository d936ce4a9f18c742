using Tarvenor.Model.Gear;
using Tarvenor.Ui.Widgets.Lists;

namespace Tarvenor.Ui.Screens.Forges;

/// <summary>The data that a row shows.</summary>
public sealed partial class CraftingBookGearEntry
{
    public sealed class EntryData(GuardianGearDefinitionData plan, bool isLocked, GuardianGearCraftingProgressData? task) : UiListEntryData
    {
        const long NONE = -1;

        public string Id => Plan.Id;
        public GuardianGearDefinitionData Plan { get; } = plan;
        public bool IsLocked { get; } = isLocked;
        public bool IsInProgress { get; } = task?.GearId == plan.Id;
        /// <summary>The server time at which the task started; -1 without a task.</summary>
        public long StartTime { get; } = task?.CraftingStartedAtTimestamp ?? NONE;
        public long EndTime { get; } = task?.CraftingFinishedAtTimestamp ?? NONE;
    }
}
