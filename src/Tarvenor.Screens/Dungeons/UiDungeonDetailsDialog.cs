using Tarvenor.Ui.Framework.Formatters;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Screens.MapCards;

namespace Tarvenor.Ui.Screens.Dungeons;

/// The summary beside the list of a dungeon's apostates.
public sealed class UiDungeonDetailsDialog : UiServerDrivenView
{
    [Authored] public UiWorldmapEntityImage m_image;
    [Authored] public UiTimeFormatter m_remainingTimeFormatter;

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        m_remainingTimeFormatter.RemainingSeconds = Data.DungeonDataProvider.GetRemainingDuration();
        m_image.SetDungeonType(Data.DungeonDataProvider.GetSelectedDungeon() is { LastApostate: true });
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        UpdateEventType(UiLogicEventType.OneSecondUpdate | UiLogicEventType.DungeonData);
    }
}
