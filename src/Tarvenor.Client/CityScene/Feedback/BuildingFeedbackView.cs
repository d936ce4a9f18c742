using Tarvenor.Ui.Framework.Views;

namespace Tarvenor.CityScene.Feedback;

/// <summary>Base class for parts of a building's model that depend on the player's data. In scenes without such data they do not change.</summary>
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
