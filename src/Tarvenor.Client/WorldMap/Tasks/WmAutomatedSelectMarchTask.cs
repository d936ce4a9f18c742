using Tarvenor.Ui.Data.Maps;

namespace Tarvenor.WorldMap.Tasks;

/// <summary>Asks whoever draws the marches to select one, in every frame until that listener sets the task's state.</summary>
public sealed class WmAutomatedSelectMarchTask() : WmAutomatedTaskBase(WmAutomatedTaskType.WmAutomatedSelectMarchTask)
{
    long m_entityId;

    [Inject] public IDynamicMapDataProvider DataProvider { get; set; }
    [Inject] public WmMarchSelectedByAutomatedTaskSignal MarchSelectedSignal { get; set; }

    public void Initialize(long marchId) => m_entityId = marchId;

    public override void PerformTask()
    {
        if (DataProvider.HasMarchData(m_entityId)) MarchSelectedSignal.Dispatch(this, m_entityId);
        else Fail();
    }
}
