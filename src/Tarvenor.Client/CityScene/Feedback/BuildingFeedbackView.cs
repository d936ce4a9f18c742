using Tarvenor.Ui.Framework.Views;

namespace Tarvenor.CityScene.Feedback;

/// A part of a building's model that follows the player's data by itself. Where a model is looked at alone, it stays as it was built.
public abstract class BuildingFeedbackView(UiLogicEventType events) : UiServerDrivenView
{
    public sealed override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        Show();
    }

    protected abstract void Show();

    protected static bool IsProductive(UiBuildingType type) => Data.BuildingDataProvider.IsProductive(type);

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        UpdateEventType(events);
    }
}
