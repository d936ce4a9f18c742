/*
 * Sets the description on each update, using the id of the stage selected in the view model as the
 * key within the localisation section. A stage without an id gets an empty text, so that no
 * earlier description remains.
 */
using Tarvenor.Model.ScheduledEvents;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Framework.Wording;

namespace Tarvenor.Ui.Screens.ScheduledEvents;

/// <summary>Explains what earns points in the selected stage.</summary>
public sealed class UiScheduledEventHowToGetPointsOverlay : UiServerDrivenView
{
    const string LOCAKEY_DESCRIPTION_SECTION = "base.scheduled_event_how_to_get_points";

    [Inject] public UiScheduledEventViewModel ViewModel { get; set; }

    [Authored] public Text m_description;

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        m_description.Value = Data.ScheduledEventDataProvider.GetStageId(ViewModel.SelectedStage) is { } stage
            ? UiTextTools.Localize(LOCAKEY_DESCRIPTION_SECTION, stage, useCache: false) : "";
    }
}
