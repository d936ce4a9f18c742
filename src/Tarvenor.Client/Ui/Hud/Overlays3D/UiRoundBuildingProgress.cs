using Tarvenor.Ui.Data.Affairs;
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Wording;

namespace Tarvenor.Ui.Hud.Overlays3D;

/// <summary>The round progress marker of building work. Icon and colour show what a click does: finish, ask for help, or speed up.</summary>
public class UiRoundBuildingProgress : UiRoundMarkerOverlayBase
{
    const UiLogicEventType EVENTS =
        UiLogicEventType.OneSecondUpdate | UiLogicEventType.BuildingData | UiLogicEventType.PlayerData
            | UiLogicEventType.AllianceData | UiLogicEventType.HelpRequestsData;
    /// <summary>Smaller changes of the progress are not drawn.</summary>
    const float LEAST_PROGRESS = 0.001f;

    public override bool Is3DOverlay => false;
    protected int SlotId { get; private set; } = -1;

    public void SetSlotId(int slotId)
    {
        SlotId = slotId;
        NotifyDirty();
    }

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        if (Data.BuildingProgressProvider.GetTaskEndTime(SlotId) > 0) SetValues();        // a finished marker keeps its last values while it closes
    }

    /// <summary>While a building is torn down, the ring empties.</summary>
    public void SetValues()
    {
        var status = Data.BuildingDataProvider.GetStatus(SlotId);
        var (sign, color) = GetLook(Data.AffairCityDataProvider.GetBuildingAction(SlotId), status);
        m_look.Show(sign, color, UiTextTools.FormatRemainingTime(Data.BuildingProgressProvider.GetRemainingTime(SlotId), twoParts: true));
        float progress = Data.BuildingProgressProvider.GetProgress(SlotId);
        if (status == UiBuildingState.Destructing) progress = 1 - progress;
        if (MathF.Abs(progress - m_look.Progress) > LEAST_PROGRESS) m_look.Progress = progress;
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        UpdateEventType(EVENTS);
    }

    static (Sign, Color) GetLook(CityTaskActionType action, UiBuildingState work) => (action, work) switch
    {
        (CityTaskActionType.Finish, _) => (Sign.Speedup, Theme.Positive),
        (CityTaskActionType.RequestHelp, _) => (Sign.Alliance, Theme.Of(Relation.Ally)),
        (_, UiBuildingState.Destructing) => (Sign.Down, Theme.Gold400),
        _ => (Sign.Hammer, Theme.Gold400),
    };
}
