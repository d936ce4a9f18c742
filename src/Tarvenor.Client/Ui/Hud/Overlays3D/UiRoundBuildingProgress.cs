using Tarvenor.Ui.Data.Affairs;
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Buttons;

namespace Tarvenor.Ui.Hud.Overlays3D;

/// How far the work on a building is. Sign and colour say what the player can do about it now, and a press does that.
public sealed class UiRoundBuildingProgress : UiServerDrivenView
{
    const UiLogicEventType EVENTS =
        UiLogicEventType.OneSecondUpdate | UiLogicEventType.BuildingData | UiLogicEventType.PlayerData | UiLogicEventType.AllianceData | UiLogicEventType.HelpRequestsData;

    int m_slotId = -1;

    [Authored] public MarkerPart m_look;
    /// None where it only tells.
    [Authored] public UiButton? m_button;

    public void SetSlotId(int slotId)
    {
        m_slotId = slotId;
        NotifyDirty();
    }

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        if (Data.BuildingProgressProvider.GetTaskEndTime(m_slotId) == 0) return;        // done: it goes as it was
        var (sign, color) = GetLook(Data.AffairCityDataProvider.GetBuildingAction(m_slotId));
        m_look.Show(sign, color, UiTextTools.FormatRemainingTime(Data.BuildingProgressProvider.GetRemainingTime(m_slotId), twoParts: true));
        float progress = Data.BuildingProgressProvider.GetProgress(m_slotId);
        m_look.Progress = Data.BuildingDataProvider.GetStatus(m_slotId) == UiBuildingState.Destructing ? 1 - progress : progress;
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        m_button?.SetClickCallback(OnPressed);
        UpdateEventType(EVENTS);
    }

    static (Sign, Color) GetLook(CityTaskActionType action) => action switch
    {
        CityTaskActionType.Finish => (Sign.Check, Theme.Positive),
        CityTaskActionType.RequestHelp => (Sign.Alliance, Theme.Of(Relation.Ally)),
        _ => (Sign.Hammer, Theme.Gold400),
    };

    bool OnPressed(UiButton button)
    {
        Data.AffairCityDataProvider.ExecuteBuildingAction(m_slotId);
        return true;
    }
}
