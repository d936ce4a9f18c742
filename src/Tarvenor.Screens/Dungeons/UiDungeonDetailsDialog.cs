/*
 * Refreshes the countdown, the task and the dungeon's picture, and swaps the list for the closed
 * notice when time runs out. It listens to the one-second tick as well as to dungeon data, so the
 * swap needs no new data.
 */
using Tarvenor.Ui.Framework.Formatters;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Screens.MapCards;

namespace Tarvenor.Ui.Screens.Dungeons;

/// <summary>The summary beside the list of a dungeon's apostates.</summary>
public sealed class UiDungeonDetailsDialog : UiServerDrivenView
{
    [Authored] public UiWorldmapEntityImage m_image;
    [Authored] public UiTimeFormatter m_remainingTimeFormatter;
    [Authored] public Text m_task;
    /// <summary>The apostates, or that the dungeon has closed.</summary>
    [Authored] public SceneObject m_list, m_closed;

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        long left = Data.DungeonDataProvider.GetRemainingDuration();
        m_remainingTimeFormatter.RemainingSeconds = left;
        // A negative duration hides all three objects: -1 is neither above 0 nor equal to it.
        m_task.SceneObject.SetActive(left > 0);
        m_list.SetActive(left > 0);
        m_closed.SetActive(left == 0);
        // The pattern also gives false when no dungeon is selected.
        m_image.SetDungeonType(Data.DungeonDataProvider.GetSelectedDungeon() is { LastApostate: true });
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        UpdateEventType(UiLogicEventType.OneSecondUpdate | UiLogicEventType.DungeonData);
    }
}
