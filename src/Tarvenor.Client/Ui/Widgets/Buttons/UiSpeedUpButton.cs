using System.Globalization;
using Tarvenor.Model.Items;
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Signals;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Framework.Wording;

namespace Tarvenor.Ui.Widgets.Buttons;

/// Makes a building task end earlier: for free in its last minutes, else with items. It goes while there is neither.
public sealed class UiSpeedUpButton : UiServerDrivenView
{
    /// What ends by itself in a moment needs no help.
    const int SHORTEST = 2;

    int m_buildingSlotId;
    long m_targetTime;

    [Inject] public IItemsService ItemsService { get; set; }
    [Inject] public UiOpenInventorySignal OpenInventorySignal { get; set; }

    [Authored] public UiButton m_button;
    [Authored] public ButtonPart m_look;

    /// Before anything is done.
    public event Action? Pressed;

    long Rest => m_targetTime - Data.ServerTimeModel.CurrentTime;
    bool IsFree => Data.StartupDataProvider.GetBuildingFreeSpeedUpDurationSecs() >= Rest;

    public void SetTask(int buildingSlotId, long targetTime)
    {
        (m_buildingSlotId, m_targetTime) = (buildingSlotId, targetTime);
        NotifyDirty();
    }

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        m_look.Kind = IsFree ? ButtonKind.Green : ButtonKind.Yellow;
        m_look.Caption!.Value = UiTextTools.Localize(IsFree ? "base.label.finish_free" : "base.label.speed_up");
        m_look.Closed = !IsFree && DialogManager?.Exists(DialogType.Inventory) == false;
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        m_button.SetClickCallback(OnClick);
        UpdateEventType(UiLogicEventType.OneSecondUpdate);
    }

    bool OnClick(UiButton button)
    {
        if (Rest < SHORTEST) return true;
        Pressed?.Invoke();
        string target = m_buildingSlotId.ToString(CultureInfo.InvariantCulture);
        if (IsFree)
        {
            ItemsService.Consume(Data.StartupDataProvider.GetFreeSpeedUpId(), target, Req.ItemTargetType.ItemTargetType_BUILDING_LEVEL_CHANGE, 1, useDiscount: false);
            return true;
        }
        SelectionModel.BuildingSlotId = m_buildingSlotId;
        SelectionModel.ItemTargetId = target;
        OpenInventorySignal.Dispatch(UiInventoryContext.SpeedUpBuilding, UiResourceType.Invalid, false, 0);
        return DialogManager?.Exists(DialogType.Inventory) == true;
    }
}
