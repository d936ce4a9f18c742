using Tarvenor.Ui.Data.Affairs;
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.Lists;

namespace Tarvenor.Ui.Hud.Affairs;

/// One work in the list beside the city: what, how far, how long yet. A press does what helps it most.
public sealed class UiTask : UiListEntry
{
    [Authored] public Text m_text;
    [Authored] public BarPart m_progress;
    CityTaskInformationStruct m_cityTaskInfo;

    public void Initialize(in CityTaskInformationStruct task)
    {
        m_cityTaskInfo = task;
        bool isFree = task.m_actionType == CityTaskActionType.Finish;
        m_text.Value = task.m_name ?? UiTextTools.Localize("base.tasklist.build");
        m_progress.SceneObject.SetActive(task.m_progressUpdateFunction != null);
        m_progress.Color = isFree ? Theme.Positive : Theme.Gold400;
        Get<RowPart>()!.Mark = isFree ? Theme.Positive : null;
        ShowProgress();
    }

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        if (Data.AffairCityDataProvider.UpdateVolatileData(ref m_cityTaskInfo)) List.NotifyDirty();
        else ShowProgress();
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        Get<UiButton>()!.SetClickCallback(OnPressed);
        UpdateEventType(UiLogicEventType.OneSecondUpdate);
    }

    void ShowProgress()
    {
        if (m_cityTaskInfo.m_progressUpdateFunction is not { } progress) return;
        m_progress.Value = progress();
        long rest = Math.Clamp(m_cityTaskInfo.m_taskEndTime - Data.ServerTimeDataProvider.CurrentTime, 0, uint.MaxValue);
        m_progress.Caption!.Value = m_cityTaskInfo.m_actionType == CityTaskActionType.Finish
            ? UiTextTools.Localize("base.label.finish_free") : UiTextTools.FormatRemainingTime((uint)rest, twoParts: true);
    }

    bool OnPressed(UiButton button)
    {
        m_cityTaskInfo.m_command();
        return true;
    }
}
